using System.Text;

namespace Brassmoor.Desktop;

/// <summary>
/// Prints the program's errors, and drops those that cannot be written. Some desktops collect them in a file of the
/// player's home folder: on a full disk, the game would otherwise end instead of telling the player.
/// </summary>
sealed class ErrorOutput(TextWriter output) : TextWriter
{
    public override Encoding Encoding => output.Encoding;

    public override void Write(char value) => Write([value], 0, 1);

    public override void Write(char[] buffer, int index, int count)
    {
        try
        {
            output.Write(buffer, index, count);
        }
        catch (IOException)
        {
            // There is no other place for them.
        }
    }
}
