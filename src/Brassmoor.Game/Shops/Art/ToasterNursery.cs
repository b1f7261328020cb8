using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Jumping practice. The baby on the roof has a natural gift.</summary>
sealed partial class ToasterNursery : MovingShopArt
{
    public ToasterNursery() : base(Building)
    {
        var (left, right, baby, dummy) = (Part("left toast"), Part("right toast"), Part("baby"), Part("dummy"));
        var (first, second, teacher) = (Part("first child"), Part("second child"), Part("teacher"));
        Crown = [left, right];
        Sleeper = (-20, -150);
        Work =
        [
            new Sequence().Append(teacher.Nod(-8)).Join(Part("steam").Drift(-20, 50, Beat.One)).Join(dummy.Swell(0.2f)).Insert(Beat.Quarter, first.Hop(56)).Insert(Beat.Half, second.Hop(56)).Join(dummy.Swell(0.2f)),
        ];
        Serve =
        [
            new Sequence().Append(baby.Squash(0.24f, Beat.One)).Join(dummy.Squash(0.2f, Beat.One)).Join(left.Hop(190, 1.5f * Beat.One)).Join(left.Wag(60, 1.5f * Beat.One, 1)).Join(right.Hop(240, 1.75f * Beat.One)).Join(right.Wag(-60, 1.75f * Beat.One, 1))
                .Insert(Beat.Half, first.Hop(40)).Join(second.Hop(50)).Join(teacher.Hop(30)).Insert(Beat.Half, Part("toast").Fly(0, 0, 60)),
        ];
        // It has lost its dummy. The whole town knows at once.
        Surprise = new Sequence().Append(dummy.Visit(60, 120, Beat.Two, 0.1f, 200)).Join(baby.Shiver(9, Beat.Two)).Join(left.Shiver(7, Beat.Two)).Join(right.Shiver(7, Beat.Two)).Join(teacher.Visit(0, -70, Beat.Two));
    }
}
