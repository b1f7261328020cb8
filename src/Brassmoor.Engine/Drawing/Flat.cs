namespace Brassmoor.Engine;

/// <summary>A box of one colour, its tint.</summary>
public class Flat : Node
{
    protected internal override bool IsVisible => true;

    protected internal override void Draw(Painter painter) => painter.Fill(new(0, 0, painter.Size.X, painter.Size.Y));
}
