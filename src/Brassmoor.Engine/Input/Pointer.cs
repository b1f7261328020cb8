using System.Numerics;

namespace Brassmoor.Engine;

/// <summary>The mouse or the finger, as the nodes see it.</summary>
public sealed class Pointer
{
    /// <summary>On the screen, in canvas units from its middle; y grows upward.</summary>
    public Vector2 Position;

    /// <summary>How far it has moved since the last event.</summary>
    public Vector2 Delta;

    /// <summary>Where it was pressed.</summary>
    public Vector2 Start;

    public bool IsDown;

    /// <summary>Since the press it has moved far enough, and something takes the drag.</summary>
    public bool IsDragging;

    /// <summary>What it lies on, and what it was pressed on.</summary>
    public IPressable? Over, Pressed;

    /// <summary>What takes the drag.</summary>
    public IDraggable? Dragged;
}
