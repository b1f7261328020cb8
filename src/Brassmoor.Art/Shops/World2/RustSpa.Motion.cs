using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Art;

/// <summary>One goes into the lather brown and ticklish, one comes out silver. Each scrub takes the rust that the run has earned.</summary>
sealed partial class RustSpa : MovingShopArt
{
    const float ScrubbedPerSecond = 3;

    readonly Image rusty, polished;

    /// <summary>How much of the rust is off, and how much will be after this scrub.</summary>
    float shine, scrubbed;

    public RustSpa() : base(Building)
    {
        (rusty, polished) = (Part("rusty"), Part("polished"));
        var (foot, shiny, scrubber, lather) = (Part("foot"), Part("shiny"), Part("scrubber"), Part("lather"));
        Crown = [foot];
        Sleeper = (rusty, -80, -190);
        Work =
        [
            new Sequence()
                .At(0, scrubber.Visit(-118, 14, Beat.Two, 0.6f), foot.Wag(12, Beat.Two, 2))
                .At(0.5f, scrubber.Shiver(10, Beat.One), rusty.Wag(9, Beat.One, 4), shiny.Hop(14, Beat.One), Part("bubble").Drift(-30, 90))
                .At(1, () => scrubbed = DoneOfRun),
        ];
        Serve =
        [
            new Sequence()
                .At(0, shiny.Hop(30))
                .At(0, () => scrubbed = 1)
                .At(0.5f, shiny.Leave(210, 0), foot.Hop(30, Beat.One), rusty.Leave(122, 0), lather.Foam(Beat.Two))
                .At(1.75f, () => shine = scrubbed = 0)
                .At(2, shiny.Come(-122, 0), rusty.Come(-180, 0), Part("second bubble").Drift(30, 90))
                .At(2.5f, () => shiny.Alpha = 0),
        ];
        // Between the toes.
        Surprise = new Sequence()
            .At(0, foot.Shiver(9, Beat.Two), foot.Nod(14, Beat.Two))
            .At(2, foot.Hop(50, Beat.One), Part("bubble").Drift(-60, 120), Part("second bubble").Drift(60, 120));
    }

    float DoneOfRun => HasRunToProcess ? 1 : shopState?.RunPct ?? 0;

    public override void GetFromPool()
    {
        base.GetFromPool();
        shine = scrubbed = DoneOfRun;
    }

    protected override void Stop() => scrubbed = 0;

    protected override void LateFrame(float seconds)
    {
        base.LateFrame(seconds);
        if (!isPaused)
            shine += Math.Clamp(scrubbed - shine, -ScrubbedPerSecond * seconds, ScrubbedPerSecond * seconds);
        (polished.Position, polished.Scale, polished.Angle, polished.Alpha) = (rusty.Position, rusty.Scale, rusty.Angle, rusty.Alpha * shine);
    }
}
