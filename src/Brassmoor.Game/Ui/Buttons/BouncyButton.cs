using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>
/// Anything that is tapped. It answers in the frame of the press: its graphic shrinks with a bounce while the finger lies on it,
/// and springs back. It clicks when it is released on it.
/// </summary>
public class BouncyButton : Node, IPressable
{
    const float BounceDownTime = 0.5f, BounceUpTime = 0.6f;

    readonly Tween bounceUp;
    Tween? bounceDown;
    float scaledDown;
    bool isPressed;

    /// <param name="graphic">What is seen of it. It may be smaller than the button, which is as large as the finger needs.</param>
    public BouncyButton(Node graphic, Action? onClick = null)
    {
        (Touchable, Graphic, OnClick) = (true, graphic, onClick);
        bounceUp = graphic.ScaleTo(1, BounceUpTime, Ease.OutElastic);
        Add(graphic);
    }

    public Node Graphic { get; }

    /// <summary>What a click does.</summary>
    public Action? OnClick;

    /// <summary>Off answers to nothing.</summary>
    public virtual bool IsInteractable { get; set; } = true;

    /// <summary>A finger lies on it.</summary>
    public bool IsDown { get; private set; }

    /// <summary>Nothing blocks the touches, and nobody asks for another button.</summary>
    public bool IsTappable => IsRunning && !this.Town.GUI.IsCurrentlyBlockingTouches && !(SortingOrder <= this.Town.GUI.Guard?.TapMaskOrder);

    /// <summary>It is lit, but something else is asked for.</summary>
    protected bool IsHeld { get; private set; }

    protected override void Frame(float seconds)
    {
        var isHeld = this.Town.GUI.Guard?.Holds(this) == true;
        if (isHeld == IsHeld)
            return;
        IsHeld = isHeld;
        Dress();
    }

    /// <summary>Shows whether it would answer.</summary>
    protected virtual void Dress() { }

    public void PointerDown(Pointer pointer)
    {
        isPressed = IsInteractable && !this.Town.GUI.IsCurrentlyBlockingTouches;
        if (!isPressed)
            return;
        this.Town.GUI.ButtonCurrentlyPressed = this;
        ScaleDown();
    }

    /// <summary>Back on it with the finger still down.</summary>
    public void PointerEnter(Pointer pointer)
    {
        if (isPressed && pointer.Pressed == this)
            ScaleDown();
    }

    public void PointerExit(Pointer pointer) => ScaleUp();

    public virtual void PointerUp(Pointer pointer) => ScaleUp();

    void IPressable.Click(Pointer pointer)
    {
        if (isPressed)
            Tap();
    }

    /// <summary>Does what a tap does, if it may be tapped now. All buttons together click once a frame.</summary>
    public void Click()
    {
        if (!IsInteractable || !IsTappable || !this.Town.GUI.TakeTap())
            return;
        this.Town.GUI.Guard?.HandleClick(this);
        OnClick?.Invoke();
    }

    /// <summary>A clean press has ended on it.</summary>
    protected virtual void Tap() => Click();

    /// <summary>How its face changes with the press.</summary>
    protected virtual void ShowPress(bool isDown) { }

    protected virtual void ScaleDown()
    {
        if (IsDown)
            return;
        IsDown = true;
        this.Town.Audio.PlaySoundEffect(SoundEffect.ButtonClickDown);
        ShowPress(true);
        bounceUp.KillIfNecessary(autoComplete: false);
        Motion.Play(BounceDown());
    }

    void ScaleUp()
    {
        if (!IsDown)
            return;
        IsDown = false;
        ShowPress(false);
        if (!IsRunning)
            return;
        this.Town.Audio.PlaySoundEffect(SoundEffect.ButtonClickUp);
        bounceDown.KillIfNecessary(autoComplete: false);
        Motion.Play(bounceUp);
    }

    /// <summary>The press is over before the finger is lifted, and will not click.</summary>
    internal void EndPress()
    {
        isPressed = false;
        ScaleUp();
    }

    protected override void Disabled()
    {
        bounceUp.KillIfNecessary(autoComplete: false);
        bounceDown.KillIfNecessary(autoComplete: false);
        Graphic.Scale = Vector2.One;
        EndPress();
    }

    /// <summary>It shrinks by 40 units, but a small one keeps its form.</summary>
    Tween BounceDown()
    {
        var scale = Math.Max(0.92f, 1 - (40 / Math.Max(Width, Height)));
        if (bounceDown == null || scale != scaledDown)
            bounceDown = Graphic.ScaleTo(scaledDown = scale, BounceDownTime, Ease.OutElastic);
        return bounceDown;
    }
}
