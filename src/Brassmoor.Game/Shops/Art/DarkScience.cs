using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>It bubbles. Nobody has asked it to stop.</summary>
sealed partial class DarkScience : MovingShopArt
{
    static readonly Picture bubble = new("art/redBubble", 40, 40, canvas => new Pen(canvas, 0).Fill(Outline.Circle(20, 20, 19), Ramp.Tomato.Light));

    readonly Bubbler[] tanks = [Tank(-172), Tank(0), Tank(172)];

    public DarkScience() : base(Building)
    {
        foreach (var tank in tanks) Whole.Add(tank);
        var flask = Part("flask");
        var (left, middle, right) = (Part("left tank"), Part("middle tank"), Part("right tank"));
        Crown = [flask];
        Sleeper = (80, -370);
        Work = [new Sequence().Append(flask.Wag(7, Beat.Two, 2)).Join(left.Squash(0.04f)).Insert(Beat.Half, middle.Squash(0.04f)).Insert(Beat.One, right.Squash(0.04f))];
        Serve = [new Sequence().Append(flask.Squash(0.24f, Beat.One)).Append(flask.Hop(60, Beat.One)).Join(Part("puff").Drift(40, 150)).Join(new[] { left, middle, right }.All(tank => tank.Hop(14)))];
        Surprise = new Sequence().Append(flask.Shiver(8, Beat.Two)).Join(Part("puff").Drift(-70, 120)).Join(middle.Shiver(4, Beat.Two));
    }

    protected override void LateFrame(float seconds)
    {
        base.LateFrame(seconds);
        foreach (var tank in tanks)
        {
            tank.IsPaused = isPaused;
            tank.NumBubbles = shopState is { IsShopRunning: true } ? 5 : 0;
        }
    }

    static Bubbler Tank(float x) => new(bubble, 5) { Box = ShopPictures.Place(x - 50, -150, 100, 110), BubbleSize = (0.12f, 0.26f) };
}
