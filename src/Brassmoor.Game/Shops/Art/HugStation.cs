using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Squeezed until it squeaks, and then the next one, please.</summary>
sealed partial class HugStation : MovingShopArt
{
    public HugStation() : base(Building)
    {
        var (heart, pump, hugged, next, happy) = (Part("heart"), Part("pump"), Part("hugged"), Part("next"), Part("happy"));
        var (left, right) = (Part("left arm"), Part("right arm"));
        Crown = [heart];
        Sleeper = (30, -240);
        Work =
        [
            new Sequence().Append(left.Nod(12, Beat.One)).Join(right.Nod(-12, Beat.One)).Join(hugged.Stretch(-0.18f, 0.1f, Beat.One, 0.3f)).Join(pump.Breathe(-0.04f, Beat.One)).Join(heart.Swell(0.08f))
                .Insert(Beat.Half, Part("love").Drift(-40, 90)).Join(heart.Swell(0.08f)).Join(next.Hop(18)),
        ];
        Serve =
        [
            new Sequence().Append(left.Visit(-20, 20, 2.5f * Beat.One, 0.7f, -70)).Join(right.Visit(20, 20, 2.5f * Beat.One, 0.7f, 70)).Join(heart.Hop(50, Beat.One)).Join(Part("love").Drift(-60, 110)).Join(Part("more love").Drift(60, 130))
                .Insert(Beat.Half, hugged.Board(176, 0, 70)).Join(happy.Leave(210, 0)).Insert(1.2f * Beat.One, next.Board(160, 0, 60)).Insert(2.2f * Beat.One, () => hugged.Alpha = happy.Alpha = 1).Join(next.Come(-160, 0)),
        ];
        // The pump needs one too.
        Surprise = new Sequence().Append(hugged.Hop(70, Beat.One)).Append(pump.Shiver(6, Beat.One)).Join(left.Wag(14, Beat.One)).Join(right.Wag(14, Beat.One)).Join(Part("more love").Drift(0, 160));
    }
}
