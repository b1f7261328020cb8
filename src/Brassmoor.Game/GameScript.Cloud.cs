using Brassmoor.Model;

namespace Brassmoor.Game;

public sealed partial class GameScript
{
    readonly Connecting connecting = new();
    bool isReplaced;

    /// <summary>Goes on with a saved game from the cloud. The screen is dark until it is there; another player's town is built anew.</summary>
    public void LoadFromCloud(UserCloudSaveData user)
    {
        Game.CloudLoadService.CloudLoadUser(user);
        SwitchFocusToCurrentSagaFocus();
    }

    /// <summary>Another player has taken the place of this one, who finishes his step before he goes.</summary>
    void IAudience.HandlePlayerReplaced() => isReplaced = true;

    /// <summary>The town is built anew for the player in the save files, and comes out of the dark.</summary>
    void GiveWay()
    {
        var (screen, next) = (Parent!, new GameScript(Game.Reload(), Client) { Report = Report });
        Remove();
        screen.Add(next);
        next.GUI.BlockAllTouchesMask.Alpha = 1;
        next.CompleteLaunch();
    }
}
