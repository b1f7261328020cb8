using Brassmoor.Model;

namespace Brassmoor.Game;

public sealed partial class GameScript
{
    /// <summary>What the player is to hear of his saved game.</summary>
    readonly Queue<StorageTrouble> news = [];

    /// <summary>Nothing moves, speaks or asks: whatever opens now is seen, and stays until the player closes it.</summary>
    bool IsScreenQuiet => Tutorials.IsScreenQuiet && !GUI.IsCurrentlyBlockingTouches && !Tutorials.IsInTutorialMode;

    void TellNews()
    {
        if (news.Count == 0 || !IsScreenQuiet)
            return;
        var message = GenericDialogOkType.News(news.Dequeue());
        if (message.IsOver?.Invoke(this) != true)
            GUI.ActivateOkDialog(message);
    }
}
