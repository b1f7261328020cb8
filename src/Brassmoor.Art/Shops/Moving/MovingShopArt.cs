using Brassmoor.Engine;

namespace Brassmoor.Art;

/// <summary>
/// The art of a shop whose building lives: one that derives from it says what the parts of its drawing do at work, when a run is
/// complete, and sometimes. Each scene is built once, ends where it began, and waits for the one before it to end.
/// </summary>
abstract class MovingShopArt : ShopArtBaseScript
{
    /// <summary>Nothing new is begun when a run has less time left than this: it holds its breath until it can serve.</summary>
    const float Breath = 0.4f;

    /// <summary>Nobody falls asleep the moment that work ends.</summary>
    const float Patience = 4 * Beat.One;

    /// <summary>Every so often work is something else.</summary>
    const int Rarely = 9;

    readonly Puppet puppet;
    readonly Image imageLocked;
    readonly Dreams dreams = new();
    readonly Tween pulse;
    Sequence? echo, opening;
    int cycles, served;
    bool wasRunning, isSurpriseDue;
    float rested;

    /// <summary>It has worked since it served last.</summary>
    bool hasWorked;

    protected MovingShopArt(Action<Pen> building)
    {
        puppet = new(GetType().Name, building);
        imageShopGlow = new() { Box = ShopPictures.Overhanging, Alpha = 0 };
        imageLocked = new() { Box = ShopPictures.Overhanging };
        Children = [imageShopGlow, puppet, imageLocked, dreams];
        pulse = puppet.Squash(0.025f);
    }

    /// <summary>The building as a whole.</summary>
    protected Node Whole => puppet;

    /// <summary>One turn of work, for one to two beats; with several they take turns.</summary>
    protected Sequence[] Work { get; init; } = [];

    /// <summary>What is made is handed over. With several customers, one after the other.</summary>
    protected Sequence[] Serve
    {
        get;
        init
        {
            field = value;
            foreach (var scene in value)
                scene.OnKill(() => HasRunToProcess = false);
        }
    } = [];

    /// <summary>Something that one does not see every day.</summary>
    protected Sequence? Surprise { get; init; }

    /// <summary>Who nods off when there is nothing to do, and from where his dreams rise, from the middle of the building's ground.</summary>
    protected (Image Who, float X, float Y) Sleeper
    {
        init
        {
            var (who, awake, asleep) = (value.Who, value.Who.Picture, puppet.Asleep(value.Who));
            dreams.Place(value.X, value.Y);
            dreams.Sleep.At(0.5f, who.Visit(4, 3, 8 * Beat.One, 0.75f, -10)).At(1, () => who.Picture = asleep);
            dreams.Sleep.OnKill(() => who.Picture = awake);
        }
    }

    /// <summary>What stands on the roof: it hops a little later than the house when that is let go, or paid.</summary>
    protected IEnumerable<Node> Crown { init => echo = new Sequence().Wait(Beat.Eighth).Append(value.All(part => part.Hop(26, Beat.One, 0.1f))); }

    /// <summary>Nobody plays it, and it works all the same: on a poster.</summary>
    public bool IsOnShow { private get; set; }

    protected Image Part(string name) => puppet[name];

    public override void GetFromPool()
    {
        imageShopGlow!.Picture = world.ShopPicture(shopId, "glow");
        imageLocked.Picture = world.ShopPicture(shopId, "locked");
        puppet.Rest();
        (hasWorked, wasRunning, cycles, served, IsOnShow) = (false, false, shopId, 0, false);
        base.GetFromPool();
    }

    public override void SetLightness(float value) => puppet.SetLightness(value);

    public override void HandleUpdateLevel(int newLevel, bool animate)
    {
        if (animate && newLevel > 0 && !puppet.IsActive)
            opening = Motion.Play(puppet.Assemble());
        puppet.IsActive = newLevel > 0;
        imageLocked.Alpha = newLevel > 0 ? 0 : 1;
        imageLocked.Tint = new(SilhouetteLightness, SilhouetteLightness, SilhouetteLightness, 1);
    }

    public override void HandleRuns(long runs)
    {
        base.HandleRuns(runs);
        if (shopState is not { RunTimeSec: > ShortestJoy })
            return;
        Hop(20);
        Echo();
    }

    public override void HandleTap(bool isTapped, bool animate)
    {
        base.HandleTap(isTapped, animate);
        if (!isTapped && animate)
            Echo();
    }

    public override void ReturnToPool()
    {
        echo.KillIfNecessary(autoComplete: true);
        opening.KillIfNecessary(autoComplete: true);
        pulse.KillIfNecessary(autoComplete: true);
        base.ReturnToPool();
    }

    void Echo()
    {
        if (IsRunning && !echo.IsAlive())
            Motion.Play(echo);
    }

    /// <summary>While the shop runs, in each frame: what turns, flickers or bubbles without end.</summary>
    protected virtual void Run(float seconds) { }

    /// <summary>The shop has come to a stop: what Run moves goes back to rest.</summary>
    protected virtual void Stop() { }

    protected override void LateFrame(float seconds)
    {
        if (IsOnShow && !sequence.IsAlive())
            sequence = Motion.Play(++cycles % 4 == 0 ? Serve[served++ % Serve.Length] : Work[cycles % Work.Length]);
        if (shopState == null || !puppet.IsActive)
            return;
        if (shopState.IsShopRunning && !isPaused)
            Run(seconds * Haste);
        if (wasRunning && !shopState.IsShopRunning)
            Stop();
        wasRunning = shopState.IsShopRunning;
        if (shopState.IsShopRunning && sequence == dreams.Sleep)
            sequence.KillIfNecessary(autoComplete: true);
        rested = sequence.IsAlive() ? 0 : rested + seconds;
        if (sequence.IsAlive())
            sequence!.Speed = Haste;
        else if (!isPaused)
            sequence = Motion.Play(Next());
    }

    /// <summary>Whoever is driven, and whoever has no time for single runs, hurries.</summary>
    float Haste => (shopState!.ShouldTickInfinitely ? 1.5f : 1) + (1 - shopState.tapRushPercent);

    bool IsNearlyDone => (1 - shopState!.RunPct) * shopState.RunTimeSec < Breath;

    /// <summary>The whole town works to the music, if there is any.</summary>
    bool IsOnBeat => 2 * PercentIntoBeat() % 1 < 0.16f || rested > Beat.Half;

    /// <summary>Shows next what one does not see every day.</summary>
    public void SurpriseNext() => isSurpriseDue = true;

    Sequence? Next()
    {
        if (HasRunToProcess && hasWorked)
        {
            hasWorked = false;
            return Serve[served++ % Serve.Length];
        }
        if (!shopState!.IsShopRunning)
            return rested > Patience ? dreams.Sleep : null;
        if (hasWorked && !shopState.ShouldTickInfinitely && (IsNearlyDone || !IsOnBeat))
            return null;
        hasWorked = true;
        cycles++;
        if (!pulse.IsAlive())
            Motion.Play(pulse);
        var isSurprising = isSurpriseDue || cycles % Rarely == 0;
        isSurpriseDue = false;
        return Surprise != null && isSurprising ? Surprise : Work[cycles % Work.Length];
    }
}
