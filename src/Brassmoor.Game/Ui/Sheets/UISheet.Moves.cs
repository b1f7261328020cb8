using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Game;

// Each move returns a sequence that its dialog plays, alone or with those of other sheets; null when there is nothing to move.
public abstract partial class UISheet
{
    const float MoveDuration = 0.4f * Beat.One;

    static readonly Vector4 dark = new(0.65f, 0.65f, 0.65f, 1);

    /// <summary>How far its upper edge lies below that of the room.</summary>
    float Depth { get => -Position.Y; set => Position.Y = -value; }

    public Sequence? MoveToTop(bool animate) => State == UISheetState.Top && Place == CurrentPlace && animate
        ? null : Move(UISheetState.Top, Controller.GetYOffsetForPlace(Place), animate);

    /// <summary>Only its banner stays visible.</summary>
    public Sequence? MoveToBottom(bool animate) => State == UISheetState.Bottom && animate
        ? null : Move(UISheetState.Bottom, Controller.PanelHeight - BannerHeight, animate);

    public Sequence? MoveOffScreen(bool animate) => State == UISheetState.Offscreen && animate
        ? null : Move(UISheetState.Offscreen, Controller.PanelHeight, animate);

    Sequence? Move(UISheetState target, float depth, bool animate)
    {
        if (!animate)
        {
            Leave(target);
            Depth = depth;
            if (target != UISheetState.Bottom) ShowFoot(IsShownAt(target));
            Arrive(target);
            return null;
        }
        var block = new TouchBlock(this.Town.GUI, $"{target}: {Name}");
        var move = new Sequence()
            .Append(() =>
            {
                block.Hold();
                this.Town.Audio.SuggestSoloSoundEffect(target == UISheetState.Top ? SoundEffect.DialogOpen : SoundEffect.DialogClose);
                Leave(target);
            })
            .Append(Tween.To(() => Depth, value => Depth = value, depth, MoveDuration, Ease.OutQuad));
        if (target != UISheetState.Bottom) move.Join(SetBottomButton(IsShownAt(target)));
        return move.OnComplete(() => Arrive(target)).OnKill(block.Release);
    }

    /// <summary>Its foot lights up, or dims and shrinks a little.</summary>
    public Tween? SetBottomButton(bool isOn) => ButtonBottom == null ? null : new Sequence()
        .Append(() => ButtonBottom.Graphic.StateTint = isOn ? Vector4.One : dark)
        .Append(ButtonBottom.ScaleTo(isOn ? 1 : 0.95f, MoveDuration, Ease.OutQuad));

    void ShowFoot(bool isOn)
    {
        if (ButtonBottom == null) return;
        ButtonBottom.Graphic.StateTint = isOn ? Vector4.One : dark;
        ButtonBottom.Scale = new(isOn ? 1 : 0.95f);
    }

    static bool IsShownAt(UISheetState target) => target == UISheetState.Top;

    void Leave(UISheetState target)
    {
        Box.SizeDelta.Y = Controller.PanelHeight - Controller.GetYOffsetForPlace(Place) - OffsetMinY;
        if (target == UISheetState.Top) Rise();
        State = target + 1; // on its way there
        if (target == UISheetState.Offscreen) return;
        Controller.ActivateUISheet(this);
        IsActive = true;
    }

    /// <summary>A list that was away begins at its top.</summary>
    void Rise()
    {
        ScrollRect.IsActive = true;
        if (State is UISheetState.Top or UISheetState.MoveToTop) return;
        ScrollRect.Stop();
        Rows.Position.Y = 0;
    }

    void Arrive(UISheetState target)
    {
        State = target;
        if (target == UISheetState.Bottom) ScrollRect.IsActive = false;
        if (target != UISheetState.Offscreen) return;
        IsActive = false;
        Cleanup();
        Controller.DeactivateUISheet(this);
    }
}
