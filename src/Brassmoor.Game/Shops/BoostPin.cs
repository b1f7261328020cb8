using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>Hangs over a shop that can take the boost which the player has in his hand.</summary>
sealed class BoostPin : Node
{
    public BoostPin()
    {
        (Box, Alpha, IgnoresTouches) = (Box.Centre(234, 308, 0, 40), 0, true);
        Children = [new Image(SpriteManager.boostPin), Boost];
    }

    public Boost Boost { get; } = new() { Box = Box.Centre(176, 176, 0, 34) };

    public void SetTo(BoostType type) => Boost.SetTo(type);

    /// <summary>It bobs up and down, so that the eye finds it.</summary>
    protected override void LateFrame(float seconds)
    {
        if (Alpha > 0)
            Position.Y = 40 + (14 * Screen!.Now.Swing(MathF.Tau / Beat.Two));
    }
}
