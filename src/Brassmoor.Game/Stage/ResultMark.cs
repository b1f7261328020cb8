using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>A check or a cross that falls onto something when it is settled. Until then it is not to be seen.</summary>
sealed class ResultMark : Image
{
    public ResultMark(float x = 0, float y = 0, float size = 128) => Box = Box.At(new(0.5f), size, size, x, y);

    public bool IsGood { set => Picture = value ? SpriteManager.checkGreen : SpriteManager.xRed; }

    /// <summary>As it was before anything was settled.</summary>
    public void Reset(bool isSettled = false)
    {
        IsGood = true;
        Alpha = isSettled ? 1 : 0;
    }
}
