namespace Brassmoor.Game;

/// <summary>Every effect of the game.</summary>
public enum SoundEffect
{
    ButtonClickDown,
    ButtonClickUp,
    DialogClose,
    DialogOpen,
}
