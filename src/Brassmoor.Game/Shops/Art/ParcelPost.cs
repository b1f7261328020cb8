using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>On the belt every parcel shrinks to the size of the next. What is left is packed into a large box.</summary>
sealed partial class ParcelPost : MovingShopArt
{
    const float BetweenWheels = 51;

    public ParcelPost() : base(Building)
    {
        var (roof, clerk, wheels, box, packed) = (Part("roof"), Part("clerk"), Part("wheels"), Part("box"), Part("packed"));
        Crown = [roof];
        Sleeper = (-210, -190);
        Work =
        [
            new Sequence().Append(clerk.Hop(16)).Join(roof.Hop(18, Beat.One)).Join(wheels.Carry(2 * BetweenWheels))
                .Join(Part("new").Appear(Beat.One)).Join(Part("new").Carry(90)).Join(Part("large").Carry(102, 0, 0.72f)).Join(Part("small").Carry(84, 0, 0.667f))
                .Join(Part("tiny").Hop(120, Beat.One)).Join(Part("tiny").Carry(114, 20, 0.6f)).Insert(0.8f * Beat.One, box.Squash(0.1f)).Wait(Beat.Quarter),
        ];
        Serve =
        [
            new Sequence().Append(box.Become(packed, 1.75f * Beat.One)).Join(packed.Hop(50, Beat.One)).Join(roof.Hop(36, Beat.One)).Join(clerk.Nod(10))
                .Insert(Beat.One, packed.Carry(330, 60, 0.8f, 0.75f * Beat.One)).Append(box.Pop()),
        ];
        // Something in there is alive.
        Surprise = new Sequence().Append(box.Shiver(8, Beat.One)).Append(box.Hop(40)).Append(box.Hop(70)).Join(clerk.Visit(0, -70, Beat.Two));
    }
}
