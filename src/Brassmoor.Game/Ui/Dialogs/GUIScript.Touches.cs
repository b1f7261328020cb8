using Brassmoor.Engine;

namespace Brassmoor.Game;

public sealed partial class GUIScript
{
    /// <summary>Above all that is ever shown.</summary>
    internal const int TopLayer = 1_000_000;

    readonly HashSet<TouchBlock> blocks = [];
    readonly List<TouchBlock> handedOver = [];

    /// <summary>Over everything while touches are blocked. Where the screen goes dark, it is this that darkens it.</summary>
    public readonly MaskScript BlockAllTouchesMask = new BlockMask { Layer = TopLayer, IsActive = false };

    /// <summary>Nothing can be tapped now.</summary>
    public bool IsCurrentlyBlockingTouches => blocks.Count > 0;

    /// <summary>Who blocks the touches.</summary>
    public IEnumerable<string> BlockingSources => blocks.Select(block => block.Source);

    /// <summary>The player taps while the place behind the dialogs plays something: he wants it to go faster.</summary>
    public event Action? Hurried;

    /// <summary>Has a say in what every button does.</summary>
    internal IButtonGuard? Guard;

    /// <summary>The frame of the last tap that something answered to: there is one in a frame.</summary>
    internal long LastTapFrame { get; private set; } = -1;

    /// <summary>The button on which a finger lies.</summary>
    internal BouncyButton? ButtonCurrentlyPressed;

    /// <summary>Blocks all touches until the block is released.</summary>
    public TouchBlock BlockAllTouches(string source)
    {
        var block = new TouchBlock(this, source);
        block.Hold();
        return block;
    }

    /// <summary>Nothing holds the touches any more, whoever did.</summary>
    public void ReleaseAllTouches()
    {
        foreach (var block in blocks.ToList())
            Release(block);
    }

    /// <summary>Claims the one tap of this frame; false when something else has answered to it.</summary>
    public bool TakeTap()
    {
        if (LastTapFrame == Screen!.FrameNumber)
            return false;
        LastTapFrame = Screen.FrameNumber;
        return true;
    }

    /// <summary>Lets go of the button that is held, as when the game is put away or the stage is won.</summary>
    public void ForceEndActivePresses() => ButtonCurrentlyPressed?.EndPress();

    internal bool Holds(TouchBlock block) => blocks.Contains(block);

    internal void Hold(TouchBlock block)
    {
        blocks.Add(block);
        BlockAllTouchesMask.IsActive = true;
    }

    internal void Release(TouchBlock block)
    {
        if (!blocks.Remove(block) || blocks.Count > 0)
            return;
        BlockAllTouchesMask.IsActive = false;
        BlockAllTouchesMask.Alpha = 0;
    }

    internal void HandOver(TouchBlock block) => handedOver.Add(block);

    /// <summary>The queue of tasks comes before this in each frame.</summary>
    protected override void Frame(float seconds)
    {
        foreach (var block in handedOver)
            Release(block);
        handedOver.Clear();
    }

    /// <summary>Whoever taps while something plays wants it to go faster.</summary>
    void BlockAllTouchesMaskTouched()
    {
        if (!TakeTap())
            return;
        if (TopDialog is { } dialog)
            dialog.BlockAllTouchesMaskTouched();
        else
            Hurried?.Invoke();
    }

    sealed class BlockMask : MaskScript
    {
        public override void Click(Pointer pointer) => this.Town.GUI.BlockAllTouchesMaskTouched();
    }
}
