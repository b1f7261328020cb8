using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>One goes into the lather brown and ticklish, one comes out silver.</summary>
sealed partial class RustSpa : MovingShopArt
{
    public RustSpa() : base(Building)
    {
        var (foot, rusty, shiny, scrubber, lather) = (Part("foot"), Part("rusty"), Part("shiny"), Part("scrubber"), Part("lather"));
        Crown = [foot];
        Sleeper = (-80, -190);
        Work =
        [
            new Sequence().Append(scrubber.Visit(-118, 14, Beat.Two, 0.6f)).Join(foot.Wag(12, Beat.Two, 2)).Insert(Beat.Half, scrubber.Shiver(10, Beat.One)).Join(rusty.Wag(9, Beat.One, 4)).Join(shiny.Hop(14, Beat.One))
                .Join(Part("bubble").Drift(-30, 90)),
        ];
        Serve =
        [
            new Sequence().Append(shiny.Hop(30)).Append(shiny.Leave(210, 0)).Join(foot.Hop(30, Beat.One)).Join(rusty.Leave(122, 0)).Join(lather.Foam(Beat.Two))
                .Append(() => shiny.Alpha = 0).Insert(2 * Beat.One, shiny.Come(-122, 0)).Join(rusty.Come(-180, 0)).Join(Part("second bubble").Drift(30, 90)),
        ];
        // Between the toes.
        Surprise = new Sequence().Append(foot.Shiver(9, Beat.Two)).Join(foot.Nod(14, Beat.Two)).Append(foot.Hop(50, Beat.One)).Join(Part("bubble").Drift(-60, 120)).Join(Part("second bubble").Drift(60, 120));
    }
}
