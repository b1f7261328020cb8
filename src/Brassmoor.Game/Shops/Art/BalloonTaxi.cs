using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The passenger catches his balloon. His suitcase does too, but only just.</summary>
sealed partial class BalloonTaxi : MovingShopArt
{
    public BalloonTaxi() : base(Building)
    {
        var (balloon, rope, luggage, clerk) = (Part("balloon"), Part("rope"), Part("luggage"), Part("clerk"));
        var (gentleman, lady) = (Part("gentleman"), Part("lady"));
        Sleeper = (190, -230);
        Work =
        [
            new Sequence().Append(balloon.Visit(0, 16, Beat.Two, 0, 3)).Join(rope.Stretch(0, 0.17f, Beat.Two, 0)).Join(new[] { gentleman, lady }.All(guest => guest.Hop(14)))
                .Insert(Beat.One, clerk.Hop(10)).Join(luggage.Squash(0.08f)),
        ];
        Serve = [Flight(gentleman, lady), Flight(lady, gentleman)];
        Surprise = new Sequence().Append(luggage.Hop(30)).Append(luggage.Wag(20, Beat.One)).Append(luggage.Hop(60)).Join(new[] { gentleman, lady }.All(guest => guest.Hop(24)));

        Sequence Flight(Node guest, Node next) => new Sequence()
            .Append(guest.Board(192, 40, 90)).Insert(Beat.One, rope.Stretch(0, -1, 3 * Beat.One, 0.9f)).Join(balloon.Squash(0.06f))
            .Insert(1.2f * Beat.One, balloon.Leave(30, 420, 0.8f, 1.3f * Beat.One)).Join(luggage.Board(130, 250, 120))
            .Insert(2.5f * Beat.One, balloon.Come(-60, 300, 0.9f, 1.4f * Beat.One)).Join(next.Come(-130, 0)).Join(luggage.Come(-150, 0));
    }
}
