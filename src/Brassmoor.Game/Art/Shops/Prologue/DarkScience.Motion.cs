/*
 * Sets the shop in motion: the constructor adds three bubbling tanks to the building and composes
 * the sequences for working, serving and surprise from its named parts. GetFromPool starts the
 * tanks, and LateFrame then passes them the pause and the bubble count on every frame, so a change
 * of shop state needs no further call.
 */
using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>It bubbles. Nobody has asked it to stop.</summary>
sealed partial class DarkScience : MovingShopArt
{
    static readonly Picture bubble = new("art/redBubble", 40, 40, canvas => new Pen(canvas, 0).Fill(Outline.Circle(20, 20, 19), Ramp.Tomato.Light));

    readonly Bubbler[] tanks = [Tank(-172, 1), Tank(0, 2), Tank(172, 3)];

    public DarkScience() : base(Building)
    {
        foreach (var tank in tanks)
            Whole.Add(tank);
        var flask = Part("flask");
        var (left, middle, right) = (Part("left tank"), Part("middle tank"), Part("right tank"));
        Crown = [flask];
        Sleeper = (flask, 80, -370);
        Work = [new Sequence()
            .At(0, flask.Wag(7, Beat.Two, 2), left.Squash(0.04f))
            .At(0.5f, middle.Squash(0.04f))
            .At(1, right.Squash(0.04f))];
        Serve = [new Sequence()
            .At(0, flask.Squash(0.24f, Beat.One))
            .At(1, flask.Hop(60, Beat.One), Part("puff").Drift(40, 150), new[] { left, middle, right }.All(tank => tank.Hop(14)))];
        Surprise = new Sequence()
            .At(0, flask.Shiver(8, Beat.Two), Part("puff").Drift(-70, 120), middle.Shiver(4, Beat.Two));
    }

    /// <summary>
    /// The pattern also covers a null shopState, which counts as not running and gives 0.
    /// </summary>
    int NumBubbles => shopState is { IsShopRunning: true } ? 5 : 0;

    public override void GetFromPool()
    {
        base.GetFromPool();
        foreach (var tank in tanks)
            tank.Begin(NumBubbles);
    }

    protected override void LateFrame(float seconds)
    {
        base.LateFrame(seconds);
        foreach (var tank in tanks)
        {
            tank.IsPaused = isPaused;
            tank.NumBubbles = NumBubbles;
        }
    }

    /// <summary>
    /// Subtracting 50 centres the box, 100 wide, on x. For x = -172 it spans -222 to -122, so its
    /// lower left anchor is (0.2225, 0.285).
    /// </summary>
    static Bubbler Tank(float x, int seed) => new(bubble, 5, seed) { Box = ShopPictures.Place(x - 50, -150, 100, 110), BubbleSize = (0.12f, 0.26f) };
}
