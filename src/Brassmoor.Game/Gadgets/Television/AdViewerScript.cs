using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Game;

public enum AdViewerState
{
    /// <summary>The reels are seen.</summary>
    Frame,
    On,
    Off,
}

/// <summary>The purple television: it smiles while there is something to win, sleeps when there is not, and has two reels behind its glass.</summary>
sealed class AdViewerScript : Node
{
    readonly Image smile = Of(SpriteManager.adViewerScreenAwake), sleep = Of(SpriteManager.adViewerScreenOff), pane = Of(SpriteManager.adViewerPane);
    readonly Node reels;

    public AdViewerScript()
    {
        Box = Box.Centre(700, 620);
        Children =
        [
            reels = new() { Children = [Of(SpriteManager.adViewerScreenOn), SpinnerShops, SpinnerBoosts] },
            smile, sleep, pane, Of(SpriteManager.adViewerFrame),
        ];
    }

    public SpinnerScript SpinnerShops { get; } = new(size: 1.26f) { Box = Box.Centre(194, 264, -118, -5) };

    public SpinnerScript SpinnerBoosts { get; } = new(size: 0.94f) { Box = Box.Centre(194, 264, 86, -5) };

    /// <summary>The middle of its screen, from its own.</summary>
    public static Vector2 MiddleOfScreen => new(-16, -5);

    public void SetScreen(AdViewerState state)
    {
        (smile.IsActive, sleep.IsActive) = (state == AdViewerState.On, state == AdViewerState.Off);
        reels.IsActive = pane.IsActive = state == AdViewerState.Frame;
    }

    static Image Of(Cutout part) => new(part.Picture) { Box = Box.Centre(part.Picture.Width, part.Picture.Height, part.Centre.X, part.Centre.Y) };
}
