using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The badge on a button: how many things wait there, or that something does. It pops when that grows.</summary>
public sealed class InGameNotificationScript : Badge
{
    const int Unset = -999, ExclamationPoint = -1, UpArrow = -2;

    readonly Image imageArrow = new(SpriteManager.upgradeArrow) { Box = Box.Inset(6, 6, 6, 6), IsActive = false };
    Tween? sequence;

    public InGameNotificationScript()
    {
        Add(imageArrow);
        IsActive = false;
    }

    /// <summary>What it counts; negative for a sign in place of a number.</summary>
    public int Value { get; private set; } = Unset;

    public void SetToExclamationPoint(bool animate) => SetValue(ExclamationPoint, animate);

    public void SetToUpArrow(bool animate) => SetValue(UpArrow, animate);

    /// <summary>Hides it at once.</summary>
    public void ForceReset() => SetValue(Unset, animate: false);

    /// <summary>0 hides it.</summary>
    public void SetValue(int value, bool animate)
    {
        if (value == Value)
            return;
        sequence.KillIfNecessary(autoComplete: false);
        var (wasShown, last) = (IsActive, Value);
        (Value, IsActive) = (value, value is not (0 or Unset));
        ShowSign();
        if (!IsActive)
            return;
        if (!animate || Screen == null)
            Scale = Vector2.One;
        else if (value > 0 && value < last)
            sequence = Motion.Play(this.ScaleTo(1, 0.3f * Beat.One, Ease.InOutSine));
        else
            Pop(wasShown);
    }

    void ShowSign()
    {
        imageArrow.IsActive = Value == UpArrow;
        if (Value >= UpArrow)
            Number = Value switch { UpArrow => "", ExclamationPoint => "!", _ => Value.ToString() };
    }

    void Pop(bool wasShown)
    {
        if (!wasShown)
            Scale = Vector2.Zero;
        sequence = Motion.Play(new Sequence()
            .Append(ScaleTo(1.5f, 0.7f * Beat.One, Ease.OutSine))
            .Append(() => this.Town.Audio.PlaySoundEffect(SoundEffect.NotificationAppear))
            .Append(ScaleTo(1, 0.3f * Beat.One, Ease.InSine)));
    }
}
