using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>In a wide window some buttons stand beside the game, where they cover nothing of it.</summary>
static class Beside
{
    /// <summary>They stand so far from it, and are so much larger than on it.</summary>
    public const float Gap = 100, Size = 1.3f;

    extension(Screen screen)
    {
        /// <summary>The window is wide enough for them.</summary>
        public bool HasRoomBeside => screen.SideWidth > Gap + 300;
    }
}
