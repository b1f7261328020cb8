using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>A fixed message with one button, or a question with two.</summary>
public sealed class GenericDialogScript : BaseDialogScript
{
    readonly Ribbon textTitle;
    readonly Label textBody;

    public GenericDialogScript() => Content =
    [
        textTitle = new("Are you sure?"),
        textBody = new(Type.Body) { Text = "Would you like to save and quit?" },
        new Row(190) { Children = [new RedButton("No", Close), new GreenButton("Yes", Close)] },
    ];
}
