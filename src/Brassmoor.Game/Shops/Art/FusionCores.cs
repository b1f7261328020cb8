using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The tame sun has to be kept in a good mood. It gets hiccups easily.</summary>
sealed partial class FusionCores : MovingShopArt
{
    readonly Image rays;

    public FusionCores() : base(Building)
    {
        rays = Part("rays");
        var (planet, sun, flare) = (Part("planet"), Part("sun"), Part("flare"));
        Crown = [planet];
        Sleeper = (40, -260);
        Work = [Charge().Insert(0, sun.Hop(16, Beat.One)).Join(planet.Visit(0, 14, Beat.One, 0, 8))];
        Serve =
        [
            Charge().Insert(0, sun.Swell(0.22f, Beat.One)).Join(rays.Swell(0.35f, Beat.One)).Join(flare.Drift(0, 0, Beat.One)).Insert(Beat.Half, planet.Hop(80, Beat.One)).Join(planet.Wag(24, Beat.One, 1)),
        ];
        Surprise = new Sequence();
        for (var i = 0; i < 3; i++) Surprise.Append(sun.Hop(44)).Join(rays.Swell(0.3f)).Join(flare.Drift(0, 0, Beat.Half)).Wait(Beat.Half);
    }

    protected override void Run(float seconds) => rays.Angle -= 40 * seconds;

    /// <summary>The rings of the coils rise one after the other.</summary>
    Sequence Charge()
    {
        var wave = new Sequence();
        for (var i = 0; i < 3; i++) wave.Insert(i * Beat.Eighth, new[] { Part($"left ring {i}"), Part($"right ring {i}") }.All(ring => ring.Hop(18)));
        return wave.Wait(Beat.Eighth);
    }
}
