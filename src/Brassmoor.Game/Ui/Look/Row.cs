using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Things side by side, each with the same share of the width.</summary>
public class Row : Node
{
    readonly float gap;

    public Row(float height, float gap = 40) => (Box, this.gap) = (Box.Row(height), gap);

    public new IReadOnlyList<Node> Children
    {
        get => base.Children;
        init
        {
            foreach (var child in value)
                Add(child);
            Arrange();
        }
    }

    /// <summary>Shares the width among those that are active.</summary>
    public void Arrange()
    {
        var (count, place) = ((float)Children.Count(child => child.IsActive), 0);
        foreach (var child in Children)
        {
            if (!child.IsActive)
                continue;
            child.Box = Box.Inset(gap / 2, 0, gap / 2, 0) with { AnchorMin = new(place / count, 0), AnchorMax = new(++place / count, 1) };
        }
    }
}
