using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>One of the things that the world dialog tells, on a ground of its own. It is as high as its box says.</summary>
abstract class PanelDialog : RowTile
{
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
