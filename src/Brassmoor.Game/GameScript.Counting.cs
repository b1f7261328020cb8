using Brassmoor.Model;

namespace Brassmoor.Game;

public sealed partial class GameScript
{
    /// <summary>What the player saw last: a dialog, a stage or the map; null on the way from one to another.</summary>
    object? lastScreen;

    /// <summary>Tells whoever counts which screen the player has before him, each time that he comes to one.</summary>
    void NoteScreen()
    {
        var screen = IsSwitchingFocus || Game.Outside.worldInFocus == null ? null
            : GUI.Open<Store3DialogScript>() ?? GUI.Open<LabDialogScript>() ?? GUI.Open<VariableRewardDialogScript>()
                ?? Game.Outside.levelInFocus ?? (object)Map;
        if (screen == lastScreen)
            return;
        lastScreen = screen;
        if (screen != null)
            Game.AnalyticsEvents.SetCurrentScreen(NameOf(screen), Game.Outside.worldInFocus!.AnalyticsScreenClass);
    }

    static string NameOf(object screen) => screen switch
    {
        Store3DialogScript => "store",
        LabDialogScript => "lab",
        VariableRewardDialogScript => "toolbox",
        LevelState stage => stage.AnalyticsScreenName,
        _ => "map",
    };
}
