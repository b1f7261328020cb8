using System.Numerics;
using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>Above the map's tray, or beside it in a wide window: an event has news that the player has not seen, or rewards to claim.</summary>
public sealed class NewLiveEvent : ZvButtonCircle
{
    const float Side = 210;

    readonly Image icon = new() { KeepsAspect = true, Box = Box.Fill with { AnchorMin = new(0.12f, 0.16f), AnchorMax = new(0.88f, 0.92f) } };
    readonly Label textButton = new(Type.Label) { LetterSize = 52, SmallestSize = 34, Box = Box.At(new(0.5f, 0), 330, 110, 0, -10) };
    FeatureWindow? featureWindow;

    public NewLiveEvent() : base(new RoundFace(Ramp.Berry))
    {
        (Box, IsActive) = (Box.At(new(1, 0), Side, Side), false);
        Graphic.Add(icon);
        Graphic.Add(textButton);
        OnClick = () => this.Town.GUI.Dialog<LiveEventsDialogScript>().ActivateDialog(featureWindow);
    }

    /// <summary>Shows the first event that has news. There are none without a connection, or without the device that leads there.</summary>
    public void UpdateState(GameState game)
    {
        var (window, text) = game is
        {
            ZvConnection.Status: not ZvConnectionState.Offline, ItemPortalDevice.IsUnlocked: true,
            EventsService.IsFinishedInitializing: true
        }
            ? FirstNews(game.EventsService.FeaturedDLCs)
            : default;
        IsActive = window != null;
        if (window == null)
            return;
        // Above the tray it is smaller and lower: the stage that is next on the first bend of a world lies just above it.
        var isBeside = Screen!.HasRoomBeside;
        (Position, Scale) = (isBeside ? new(Beside.Gap + 140, 560) : new(-172, 496), new(isBeside ? 1 : 0.84f));
        textButton.Text = new(text);
        if (window != featureWindow)
            (featureWindow, icon.Picture) = (window, window.IconPicture);
    }

    static (FeatureWindow? Window, LocKey Text) FirstNews(IReadOnlyList<FeatureWindow> windows)
    {
        for (var i = 0; i < windows.Count; i++) // in each frame: an enumerator would be new memory
            if (NewsOf(windows[i]) is { English: not null } news)
                return (windows[i], news);
        return default;
    }

    static LocKey NewsOf(FeatureWindow window) => window switch
    {
        { HasEnded: true } => window is { HasClaimableRewards: true, HasClaimedRewards: false } ? "Claim Rewards" : default(LocKey),
        { IsPlayable: false } => default,
        { HasSeenAssetBundle: false, World: null } => "Download",
        { HasStarted: true, HasSeenEventStart: false } => "Live Event",
        _ => default,
    };
}
