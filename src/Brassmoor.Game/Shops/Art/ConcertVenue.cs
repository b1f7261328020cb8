using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Lights and loudspeakers keep the beat of the music that is playing. The singer keeps his own.</summary>
sealed partial class ConcertVenue : MovingShopArt
{
    readonly Image leftSpeaker, rightSpeaker;

    public ConcertVenue() : base(Building)
    {
        (leftSpeaker, rightSpeaker) = (Part("left speaker"), Part("right speaker"));
        var (singer, guitar, even, odd) = (Part("singer"), Part("guitar"), Part("even lights"), Part("odd lights"));
        var (left, right) = (Part("left beam"), Part("right beam"));
        var curtains = new[] { Part("left curtain"), Part("right curtain") };
        Sleeper = (30, -230);
        Work =
        [
            new Sequence().Append(even.Appear(Beat.Half)).Join(left.Shine(Beat.One)).Join(singer.Hop(20)).Join(guitar.Nod(4)).Insert(Beat.Half, odd.Appear(Beat.Half)).Join(singer.Nod(12)).Join(guitar.Nod(-4)),
            new Sequence().Append(even.Appear(Beat.Half)).Join(right.Shine(Beat.One)).Join(singer.Hop(20)).Join(guitar.Nod(4)).Insert(Beat.Half, odd.Appear(Beat.Half)).Join(singer.Nod(-12)).Join(guitar.Nod(-4)),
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
}
