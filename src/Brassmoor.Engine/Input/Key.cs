namespace Brassmoor.Engine;

/// <summary>The keys that the game knows. Back is Escape.</summary>
public enum Key
{
    Back,
    Enter,
    Up,
    Down,
    Left,
    Right,
}
