using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>One of the things that the world dialog tells, on a ground of its own.</summary>
abstract class PanelDialog : RowTile
{
    /// <summary>The list would cut off its outline.</summary>
    const float Edge = 12;

    /// <param name="height">Of its ground.</param>
    protected PanelDialog(float height) => Box = Box.Row(height) with { SizeDelta = new(-2 * Edge, height) };

    /// <summary>What it tells of.</summary>
    public EventWorld World { get; set; } = null!;

    protected FeatureWindow FeatureWindow => World.FeatureWindow;

    /// <summary>There is something to tell. It is asked in every frame.</summary>
    public virtual bool ShouldShow => true;

    /// <summary>Takes over what stays as it is while one looks.</summary>
    public virtual void RefreshUI() { }

    /// <summary>Takes over what moves. Called after that, and then in every frame.</summary>
    public virtual void UpdateUI() { }
}
