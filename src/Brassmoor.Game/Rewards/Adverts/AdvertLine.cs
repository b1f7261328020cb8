using System.Numerics;
using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>Something that the shop says about itself: a card that is thrown onto the table when its moment has come.</summary>
sealed class AdvertLine : Node
{
    readonly RowTile tile = new();
    readonly Label text = new(Type.Name) { Box = Box.Inset(36, 10, 36, 22) };
    readonly float tilt;
    Tween? arrival;

    public AdvertLine(float tilt) => (Children, this.tilt) = ([tile, text], tilt);

    /// <param name="isLast">The one for which all others were said.</param>
    public void Prepare(string english, bool isLast)
    {
        text.Text = new(english);
        text.LetterSize = isLast ? 72 : 62;
        tile.Ramp = isLast ? Ground.Achievement : Ground.Open;
        Alpha = 0;
    }

    public void Arrive()
    {
        (Scale, Angle) = (new(1.5f), -3 * tilt);
        arrival = Motion.Play(new Sequence()
            .Join(FadeTo(1, Beat.Eighth))
            .Join(ScaleTo(Vector2.One, Beat.Half, Ease.OutBack))
            .Join(TurnTo(tilt, Beat.Half, Ease.OutBack)));
    }

    protected override void Disabled() => arrival.KillIfNecessary(autoComplete: false);
}
