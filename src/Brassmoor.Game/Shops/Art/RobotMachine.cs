using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The press hums a lullaby and stamps a robot to it.</summary>
sealed partial class RobotMachine : MovingShopArt
{
    public RobotMachine() : base(Building)
    {
        var (half, robot, press, left, right) = (Part("half robot"), Part("robot"), Part("press"), Part("left needle"), Part("right needle"));
        Crown = [half];
        Sleeper = (60, -180);
        Work =
        [
            new Sequence().Append(press.Visit(0, -46, Beat.One, 0.1f)).Join(left.Nod(-90, Beat.One)).Join(right.Nod(70, Beat.One)).Join(half.Nod(6)).Insert(Beat.Quarter, robot.Squash(0.34f, Beat.One)).Insert(Beat.Half, half.Nod(-6)),
        ];
        Serve =
        [
            new Sequence().Append(robot.Hop(50, Beat.One)).Join(half.Hop(40, Beat.One)).Append(robot.Leave(0, -250, 1.7f)).Insert(1.9f * Beat.One, press.Visit(0, -60, Beat.One, 0.4f)).Insert(2.3f * Beat.One, robot.Come(0, 0, 0.2f, Beat.Half)),
        ];
        // There is still no news of the other half.
        Surprise = new Sequence().Append(half.Visit(0, 0, Beat.Two, 0.4f, 24)).Append(half.Visit(0, 0, Beat.Two, 0.4f, -24)).Append(half.Squash(0.2f));
    }
}
