using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Every cloud has its drawer. This one would rather be weather.</summary>
sealed partial class CloudStorage : MovingShopArt
{
    public CloudStorage() : base(Building)
    {
        var (cloud, guest, clerk, drawer) = (Part("cloud"), Part("guest"), Part("clerk"), Part("open drawer"));
        var drawers = new[] { Part("upper drawer"), Part("right drawer"), Part("left drawer"), Part("lower drawer") };
        Crown = [cloud];
        Sleeper = (170, -150);
        Work = [Search(0, 2), Search(3, 1)];
        Serve =
        [
            new Sequence().Append(guest.Squash(0.3f, Beat.Half)).Join(drawer.Shiver(5, Beat.Half)).Append(Part("free").Drift(-90, 340, 3 * Beat.One)).Join(guest.Visit(0, -90, 2.5f * Beat.One, 0.9f))
                .Join(clerk.Hop(60, Beat.One)).Join(cloud.Squash(0.12f, Beat.One)).Insert(2 * Beat.One, clerk.Hop(70, Beat.One)),
        ];
        // Behind lock and key, and still it rains.
        Surprise = new Sequence().Append(cloud.Shiver(5, Beat.Two)).Join(Part("rain").Drift(0, -60, Beat.Two)).Join(clerk.Nod(12, Beat.Two));

        Sequence Search(int first, int second) => new Sequence()
            .Append(drawers[first].Swell(0.16f, Beat.One)).Join(guest.Visit(0, 20, Beat.Two, 0.2f)).Join(clerk.Nod(10, Beat.One)).Join(cloud.Visit(22, 6, Beat.Two, 0, -5))
            .Append(drawers[second].Swell(0.16f, Beat.One)).Join(clerk.Nod(-10, Beat.One));
    }
}
