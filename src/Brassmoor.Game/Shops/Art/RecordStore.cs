using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The albums dance, the guard nods, the needle does not always stay in its groove.</summary>
sealed partial class RecordStore : MovingShopArt
{
    readonly Image groove;

    public RecordStore() : base(Building)
    {
        groove = Part("groove");
        var (needle, guard) = (Part("needle"), Part("guard"));
        var (first, second, third) = (Part("first album"), Part("second album"), Part("third album"));
        Crown = [Part("record"), groove];
        Sleeper = (160, -170);
        Work =
        [
            new Sequence().Append(first.Hop(24)).Join(guard.Nod(6)).Join(needle.Nod(3)).Insert(Beat.Quarter, second.Hop(34)).Insert(Beat.Half, third.Hop(24)).Join(guard.Nod(-6))
                .Join(Part("high note").Drift(-50, 60, Beat.Two)),
            new Sequence().Append(third.Hop(24)).Join(guard.Nod(6)).Join(needle.Nod(3)).Insert(Beat.Quarter, second.Hop(34)).Insert(Beat.Half, first.Hop(24)).Join(guard.Nod(-6))
                .Join(Part("low note").Drift(60, 70, Beat.Two)),
        ];
        Serve =
        [
            new Sequence().Append(Part("sold").Fly(-260, 200, 150, 1.5f * Beat.One, 200)).Join(guard.Hop(34)).Join(second.Pop(Beat.One)).Join(needle.Nod(14, Beat.One)),
        ];
        Surprise = new Sequence().Append(groove.Wag(50, Beat.Two, 5)).Join(needle.Shiver(8, Beat.Two)).Join(guard.Shiver(6, Beat.Two)).Append(guard.Squash(0.3f));
    }

    protected override void Run(float seconds) => groove.Angle -= 120 * seconds;
}
