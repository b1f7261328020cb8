using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Lights and loudspeakers keep the beat of the music that is playing. The singer keeps his own.</summary>
sealed partial class ConcertVenue : MovingShopArt
{
    readonly Image leftSpeaker, rightSpeaker, even, odd;

    public ConcertVenue() : base(Building)
    {
        (leftSpeaker, rightSpeaker, even, odd) = (Part("left speaker"), Part("right speaker"), Part("even lights"), Part("odd lights"));
        var (singer, guitar) = (Part("singer"), Part("guitar"));
        var (left, right) = (Part("left beam"), Part("right beam"));
        var curtains = new[] { Part("left curtain"), Part("right curtain") };
        Crown = [guitar];
        Sleeper = (30, -230);
        Work =
        [
            new Sequence().Append(even.Appear(Beat.Half)).Join(left.Shine(Beat.One)).Join(singer.Hop(20)).Join(guitar.Nod(7)).Insert(Beat.Half, odd.Appear(Beat.Half)).Join(singer.Nod(12)).Join(guitar.Nod(-7)),
            new Sequence().Append(even.Appear(Beat.Half)).Join(right.Shine(Beat.One)).Join(singer.Hop(20)).Join(guitar.Nod(7)).Insert(Beat.Half, odd.Appear(Beat.Half)).Join(singer.Nod(-12)).Join(guitar.Nod(-7)),
        ];
        Serve =
        [
            new Sequence().Append(new[] { even, odd }.All(lights => lights.Appear(Beat.Two))).Join(guitar.Hop(70, Beat.One)).Join(singer.Hop(46, Beat.One)).Join(left.Shine(Beat.One)).Join(right.Shine(Beat.One))
                .Insert(Beat.Half, curtains.All(curtain => curtain.Close(Beat.Two))),
        ];
        Surprise = new Sequence().Append(singer.Shiver(8, Beat.Two)).Join(guitar.Wag(10, Beat.Two, 6));
    }

    protected override void Run(float seconds)
    {
        var beat = MathF.Max(0, 1 - (3 * this.Town.Audio.PercentIntoBeat));
        leftSpeaker.Scale = rightSpeaker.Scale = new(1 + (0.12f * beat), 1 + (0.08f * beat));
    }

    protected override void Stop() => leftSpeaker.Scale = rightSpeaker.Scale = Vector2.One;

    /// <summary>All lights on whoever holds the stage.</summary>
    public override void HandleTap(bool isTapped, bool animate)
    {
        base.HandleTap(isTapped, animate);
        if (animate) even.Alpha = odd.Alpha = isTapped ? 1 : 0;
    }
}
