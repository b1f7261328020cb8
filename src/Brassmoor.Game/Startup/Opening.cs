using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>All that the window shows: the game begins here.</summary>
public sealed class Opening : Node
{
    static readonly Picture town = SpriteManager.splash, name = SpriteManager.logo.Picture;

    readonly Image logo = new(name) { Box = Box.At(new(0.5f, 0.77f), name.Width, name.Height) };

    public Opening() => Children =
    [
        new Flat { Box = Box.Wide, Tint = Colour.Hex(0x7FCDE6) },
        new Image(town) { Box = Box.At(new(0.5f, 0), town.Width, town.Height, y: town.Height / 2) },
        new FirstPaints(),
        logo,
    ];

    protected override void Created()
    {
        Motion.Play(logo.PunchScale(new(0.15f), Beat.Two, vibrato: 4));
        Motion.Play(new Sequence()
            .Append(logo.MoveBy(new(0, 40), Beat.Two, Ease.InOutSine))
            .Append(logo.MoveBy(new(0, -40), Beat.Two, Ease.InOutSine))).LoopInfinitely();
    }
}
