using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Game;

// A closed dialog always lies where it was built, at full size. Its ways in and out are built once.
public abstract partial class BaseDialogScript
{
    DialogTransitionType builtFor;
    Sequence? wayIn, wayOut;
    TouchBlock? block;
    Box? home;
    float restingY;

    /// <summary>Lets it grow out of the middle of a control.</summary>
    void SetPivot(Node pivotPoint)
    {
        home ??= Box;
        HandleDialogSizeChange(); // later it would grow around that control
        var (min, max) = (Box.OffsetMin, Box.OffsetMax);
        Box.Pivot = FromWorld(pivotPoint.WorldPoint(new(0.5f))) / Size;
        (Box.OffsetMin, Box.OffsetMax) = (min, max);
    }

    internal void AnimateIn(DialogTransitionType type, bool animate)
    {
        this.Town.Audio.SuggestSoloSoundEffect(SoundEffect.DialogOpen);
        State = BaseDialogAnimationState.AnimatingIn;
        home ??= Box;
        restingY = Position.Y;
        BuildWays(type);
        if (animate)
            Play(wayIn!);
        else
            DoneAnimatingIn();
    }

    internal void AnimateOut(DialogTransitionType type, bool animate)
    {
        this.Town.Audio.SuggestSoloSoundEffect(SoundEffect.DialogClose);
        State = BaseDialogAnimationState.AnimatingOut;
        BuildWays(type);
        if (animate)
            Play(wayOut!);
        else
            this.Town.GUI.DeactivateDialog(this);
    }

    /// <summary>Ends whatever it plays, and is gone.</summary>
    internal void Vanish()
    {
        if (wayOut.KillIfNecessary(autoComplete: false))
            return; // with that it has gone, and may even be open again
        wayIn.KillIfNecessary(autoComplete: false);
        this.Town.GUI.DeactivateDialog(this);
    }

    /// <summary>Lies again where it was built.</summary>
    internal void Rest()
    {
        (Scale, Alpha, State) = (Vector2.One, 1, BaseDialogAnimationState.AnimatingIn);
        LieWhereBuilt();
    }

    void LieWhereBuilt()
    {
        if (home is { } built)
            (Box.Pivot, Box.Position) = (built.Pivot, built.Position);
    }

    void Play(Sequence way)
    {
        block!.Hold();
        Motion.Play(way).GoTo(0);
    }

    void BuildWays(DialogTransitionType type)
    {
        if (wayIn != null && type == builtFor)
            return;
        builtFor = type;
        block ??= new(this.Town.GUI, Name);
        (wayIn, wayOut) = type switch
        {
            DialogTransitionType.Zoom => (Animations.AnimateZoomIn(this), Animations.AnimateZoomOut(this)),
            DialogTransitionType.Fade => (Way(Fade, Ease.Linear), Way(shown => Fade(1 - shown), Ease.InSine)),
            _ => (Way(Slide, Ease.OutSine), Way(shown => Slide(1 - shown), Ease.InSine)),
        };
        wayIn.OnComplete(DoneAnimatingIn).OnKill(block.Release);
        wayOut.OnKill(() =>
        {
            block.Release();
            this.Town.GUI.DeactivateDialog(this);
        });
    }

    static Sequence Way(Action<float> show, Func<float, float> ease) => new Sequence().Append(Tween.Each(Beat.Half, show, ease));

    void Fade(float shown) => Alpha = shown;

    void Slide(float shown) => Position.Y = restingY - ((1 - shown) * Screen!.CanvasHeight);
}
