using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>All that the window shows: the game begins here.</summary>
public sealed class Opening : Node
{
    readonly Image[] shops = [Shop(0, -350, -240), Shop(4, 350, -240), Shop(6, 0, -900)];
    readonly Label title = new(Type.Title) { Plain = "Brassmoor", Box = Box.Row(300, 420) };

    public Opening() => Children = [new Flat { Tint = Colour.Hex(0xB6D894) }, new FirstPaints(), .. shops, title];

    protected override void Created()
    {
        for (var i = 0; i < shops.Length; i++)
        {
            var hop = new Sequence()
                .Wait(i * Beat.Half)
                .Append(shops[i].MoveBy(new(0, 60), Beat.Half, Ease.OutQuad))
                .Append(shops[i].MoveBy(new(0, -60), Beat.Half, Ease.InQuad))
                .Append(shops[i].PunchScale(new(0.06f, -0.08f), Beat.One, vibrato: 5))
                .Wait((2 - i) * Beat.Half);
            Motion.Play(hop).LoopInfinitely();
        }
        Motion.Play(title.PunchScale(new(0.2f), Beat.Two, vibrato: 4));
    }

    static Image Shop(int id, float x, float y) =>
        new(Pictures.Find("world1", $"/shops/{id}_bounce")) { Box = Box.Centre(700, 700, x, y) };
}
