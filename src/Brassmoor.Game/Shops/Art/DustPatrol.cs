using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Whatever stands on the sill is tickled until it shines. Then the patrol salutes.</summary>
sealed partial class DustPatrol : MovingShopArt
{
    public DustPatrol() : base(Building)
    {
        var (palm, left, right, vase, cup) = (Part("palm"), Part("left arm"), Part("right arm"), Part("vase"), Part("cup"));
        var things = new[] { vase, cup };
        Crown = [palm];
        Sleeper = (30, -230);
        Work =
        [
            new Sequence().Append(left.Wag(-16, Beat.One)).Join(left.Visit(20, 0, turn: -24)).Join(right.Wag(16, Beat.One)).Join(right.Visit(-20, 0, turn: 24))
                .Join(things.All(thing => thing.Wag(7, Beat.One, 3))).Join(palm.Wag(6, Beat.One, 1)).Join(Part("dust").Drift(0, 20, Beat.One)),
        ];
        Serve = [Change(vase, cup), Change(cup, vase)];
        Surprise = new Sequence().Append(things.All(thing => thing.Visit(30, 8, Beat.Two, 0.4f, -48))).Join(right.Visit(-30, 30, Beat.Two, 0.4f, 20)).Join(left.Shiver(6, Beat.Two)).Join(palm.Shiver(5, Beat.One));

        Sequence Change(Node clean, Node dusty) => new Sequence()
            .Append(left.Visit(0, 44, Beat.Two, 0.7f, 14)).Join(right.Visit(0, 44, Beat.Two, 0.7f, -14)).Join(palm.Squash(0.15f, Beat.One)).Join(clean.Hop(40))
            .Insert(Beat.Half, clean.Leave(0, 330, 0.5f)).Insert(Beat.One + Beat.Half, dusty.Come(0, 110));
    }
}
