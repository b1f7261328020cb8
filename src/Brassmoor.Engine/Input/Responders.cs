namespace Brassmoor.Engine;

// A touch lands on the topmost node that is Touchable; each event then goes to the nearest node, from there upward, that
// answers to its kind.

/// <summary>A node that answers to presses.</summary>
public interface IPressable
{
    /// <summary>The pointer comes over it, pressed or not.</summary>
    void PointerEnter(Pointer pointer) { }

    void PointerExit(Pointer pointer) { }

    void PointerDown(Pointer pointer) { }

    /// <summary>Follows every PointerDown: when the pointer is released, wherever it is, or when a drag of something else begins.</summary>
    void PointerUp(Pointer pointer) { }

    /// <summary>Pressed and released over it, without a drag. Comes after PointerUp.</summary>
    void Click(Pointer pointer) { }
}

/// <summary>A node that is dragged, or drags its contents. It keeps the drag from those above it in the tree.</summary>
public interface IDraggable
{
    /// <summary>While false, the next one upward may take the drag.</summary>
    bool TakesDrags => true;

    /// <summary>Pressed on it: a drag may follow.</summary>
    void Grab(Pointer pointer) { }

    void DragStart(Pointer pointer) { }

    void Drag(Pointer pointer) { }

    void DragEnd(Pointer pointer) { }
}

/// <summary>A node that answers to the wheel.</summary>
public interface IWheelable
{
    /// <param name="steps">Notches of the wheel, positive upward.</param>
    void Wheel(float steps);
}
