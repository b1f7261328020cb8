using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The press stamps, and whatever it was before, it is a cheerful cube now.</summary>
sealed partial class RecyclingCenter : MovingShopArt
{
    public RecyclingCenter() : base(Building)
    {
        var (duck, wheel, press, robot) = (Part("duck"), Part("wheel"), Part("press"), Part("robot"));
        var (fresh, cube, old) = (Part("new cube"), Part("cube"), Part("old cube"));
        Crown = [duck, wheel];
        Sleeper = (190, -180);
        Work =
        [
            new Sequence().Append(press.Visit(0, -24, Beat.Half, 0.1f)).Join(fresh.Squash(0.3f, Beat.One)).Join(wheel.Nod(-20)).Join(Part("steam").Drift(20, 60, Beat.Two))
                .Insert(Beat.Half, cube.Hop(16)).Join(duck.Nod(8)).Insert(Beat.Half + Beat.Eighth, old.Hop(16)).Insert(Beat.Half + Beat.Quarter, robot.Hop(16)),
        ];
        Serve =
        [
            new Sequence().Append(duck.Visit(0, -110, 2.5f * Beat.One, 0.7f, -20)).Join(robot.Hop(30, Beat.One))
                .Join(fresh.Carry(102)).Join(cube.Carry(100)).Join(old.Carry(190, 60, 0.2f)).Append(fresh.Pop()).Join(press.Visit(0, -24, Beat.Half, 0.1f)).Append(duck.Hop(40)),
        ];
        // It is not sure that it wants to be recycled.
        Surprise = new Sequence().Append(duck.Hop(60, Beat.One)).Append(duck.Wag(30, Beat.Two, 4)).Join(robot.Nod(12, Beat.Two)).Join(wheel.Shiver(5, Beat.Two));
    }
}
