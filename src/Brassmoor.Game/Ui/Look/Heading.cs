using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>One soft line that says what the rows below it are.</summary>
public class Heading : Node
{
    public Heading(LocText text)
    {
        Box = Box.Row(64);
        Add(new Label(Type.Body) { LetterSize = 52, LetterColour = Ink.Soft, Wraps = false, Text = text });
    }
}
