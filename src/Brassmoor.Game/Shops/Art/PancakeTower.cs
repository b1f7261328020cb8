using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The tower leans one way, the stack the other. So far it has worked.</summary>
sealed partial class PancakeTower : MovingShopArt
{
    public PancakeTower() : base(Building)
    {
        var stack = new[] { Part("pancake 0"), Part("pancake 1"), Part("pancake 2"), Part("pancake 3"), Part("butter") };
        var (cook, bucket) = (Part("cook"), Part("bucket"));
        Crown = [stack[^1]];
        Sleeper = (0, -140);
        Work = [Toss(stack, 12).Insert(0, cook.Hop(14)), Toss(stack, 26).Insert(0, cook.Hop(14)).Insert(Beat.Half, bucket.Squash(0.08f))];
        Serve =
        [
            new Sequence()
                .Append(Part("fresh").Fly(176, 330, 90, Beat.One, -360))
                .Insert(0.1f, cook.Visit(0, 12, Beat.One))
                .Insert(0.3f, stack[^1].Visit(10, 96, 0.75f, 0.3f, -12))
                .Insert(0.2f, Part("steam").Drift(-20, 60)),
        ];
        foreach (var pancake in stack) Serve[0].Insert(Beat.One, pancake.Squash(0.2f));
        Surprise = new Sequence().Append(cook.Visit(0, -60, 3 * Beat.One)).Insert(2 * Beat.One, bucket.Hop(20));
        for (var i = 0; i < stack.Length; i++) Surprise.Insert(i * 0.03f, stack[i].Wag(9 + (2 * i), 3 * Beat.One, 3));
    }

    /// <summary>A wave runs up through the stack; the butter flies highest.</summary>
    static Sequence Toss(Node[] stack, float height)
    {
        var wave = new Sequence();
        for (var i = 0; i < stack.Length; i++) wave.Insert(0.045f * i, stack[i].Hop(height * i / 2, Beat.Half + (0.05f * i), 0.05f));
        return wave.Wait(Beat.Quarter);
    }
}
