using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>A check or a cross that falls onto something when it is settled. Until then it is not to be seen.</summary>
sealed class ResultMark : Image
{
    public ResultMark(float x = 0, float y = 0, float size = 128) => Box = Box.At(new(0.5f), size, size, x, y);

    /// <summary>What the ground does on which a check lands.</summary>
    public Action? Landed { get; init; }

    public bool IsGood { set => Picture = value ? SpriteManager.checkGreen : SpriteManager.xRed; }

    public void Land()
    {
        if (Picture == SpriteManager.checkGreen)
            Landed?.Invoke();
    }

    /// <summary>As it was before anything was settled.</summary>
    public void Reset(bool isSettled = false)
    {
        IsGood = true;
        Alpha = isSettled ? 1 : 0;
    }
}
