using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The professor computes. The mouse experiments.</summary>
sealed partial class CheeseObservatory : MovingShopArt
{
    readonly Image chart;

    public CheeseObservatory() : base(Building)
    {
        chart = Part("chart");
        var (moon, mouse, telescope, professor) = (Part("moon"), Part("mouse"), Part("telescope"), Part("professor"));
        Crown = [moon];
        Sleeper = (30, -150);
        Work =
        [
            new Sequence().Append(telescope.Visit(0, 0, Beat.Two, 0.4f, 14)).Join(professor.Nod(7)).Join(moon.Wag(4, Beat.Two, 1)).Insert(Beat.One, professor.Nod(-7)),
            new Sequence().Append(telescope.Visit(-6, -5, Beat.Two, 0.4f, -10)).Join(professor.Hop(12)).Join(moon.Wag(4, Beat.Two, 1)),
        ];
        Serve =
        [
            new Sequence().Append(mouse.Visit(-34, 112, 3 * Beat.One, 0.7f, 8)).Join(telescope.Visit(0, 0, 3 * Beat.One, 0.7f, 40)).Insert(Beat.One, mouse.Nod(24, Beat.Half)).Join(moon.Shiver(8, Beat.One))
                .Insert(Beat.One + Beat.Quarter, Part("crumbs").Drift(20, -90, Beat.One)).Join(professor.Hop(30)),
        ];
        Surprise = new Sequence().Append(moon.Hop(70, Beat.Two)).Join(moon.Wag(20, Beat.Two, 1)).Join(professor.Hop(34)).Join(telescope.Shiver(7, Beat.Two));
    }

    protected override void Run(float seconds) => chart.Angle -= 24 * seconds;
}
