using System.Text.Json.Nodes;

namespace Brassmoor.Model;

/// <summary>Takes notes of what the player does.</summary>
public interface IAnalytics
{
    void Write(JsonObject note);
}

/// <summary>Keeps them in a file of the player's own, one in each line.</summary>
public sealed class AnalyticsFile(string path) : IAnalytics
{
    public void Write(JsonObject note)
    {
        try
        {
            File.AppendAllText(path, note.ToJsonString() + "\n");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // The disk is full, or the file is open elsewhere: the game is more important than a note about it.
        }
    }
}
