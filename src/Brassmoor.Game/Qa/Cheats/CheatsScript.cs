using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>What the makers' tools do to the running game.</summary>
public sealed class CheatsScript(GameScript town)
{
    /// <summary>The report of a deed that this build does not do.</summary>
    public const string Refusal = "CheatsScript called without cheats";

    GameState Game => town.Game;

    /// <summary>Would change what the player has earned. Here it only reports that somebody asked for it.</summary>
    public void Refuse(string deed) => Game.Server.SendGenericMessage(Refusal, deed);

    /// <summary>Writes everything now, even while saving is switched off.</summary>
    public void ForceSaveImmediately()
    {
        if (!Game.Surroundings.Settings.IsLive)
            Game.CampaignDataService.SaveEverythingImmediately();
    }

    public void ToggleSaving() => Game.CampaignDataService.SettingsAllowSaving ^= true;

    public void OpenPortal()
    {
        Game.ItemPortalDevice.SetEarnedLevel(1);
        town.Map.RefreshUI();
    }

    public void ResetItemAdViewerDailyCaps() => Game.ItemAdViewer.adViewsToday = 0;

    /// <summary>The run through the live event ends, or the event itself if its runs have no clock.</summary>
    public void EndRunSoon(int seconds) => (Game.Outside.worldInFocus as EventWorld)?.EndRunIn(seconds);

    /// <summary>The game forgets what it has downloaded, and closes: the next start is like the first on this machine.</summary>
    public void DeleteAssetBundleCache()
    {
        Game.Surroundings.Assets?.Clear();
        town.SaveAndQuit();
    }

    /// <summary>The window takes on the shape of a phone, as high as it is.</summary>
    public void SetStandaloneResolution(int width, int height) => town.Screen!.ShapeWindow(width / (float)height);

    /// <summary>Calls as the game does who is elsewhere, some seconds from now.</summary>
    public void SendTestNotification(float seconds) => town.Motion.Play(new Sequence().Wait(seconds)
        .Append(() => town.Screen!.Notify("50% Time Left", "The fake event has 50% time remaining. Finish strong!")));
}
