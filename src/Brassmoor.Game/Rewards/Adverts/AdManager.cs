using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

public enum AdState
{
    Ready,
    Loading,
    Showing,
    Interrupted,
    Completed,
    Failed,
    Unavailable,
}

/// <summary>
/// Adverts that pay. Whoever shows one watches the state: Completed means that the reward is due, and a reset makes the next
/// one possible.
/// </summary>
public sealed class AdManager : Node
{
    AdPlacement placementInFocus;
    string network = "";

    public AdState State
    {
        get;
        set
        {
            field = value;
            this.Town.Game.Outside.isAdvertPending = value is not (AdState.Ready or AdState.Unavailable);
        }
    } = AdState.Unavailable;

    /// <summary>One is loaded, whatever became of the last.</summary>
    public bool IsPlacementAvailable => Source.Next != null;

    AdsMediationManager Source => this.Town.Game.AdsMediationManager;

    /// <summary>Shows one. False when there is none, and the player has been told.</summary>
    public bool ShowAd(AdPlacement placement)
    {
        if (Source.Take() is not { } advert)
        {
            State = AdState.Unavailable;
            this.Town.GUI.ActivateOkDialog(GenericDialogOkType.CantLoadVideoAd);
            return false;
        }
        (placementInFocus, network, State) = (placement, advert.Network, AdState.Showing);
        this.Town.Audio.Mute();
        if (this.Town.GUI.Dialog<AdvertScript>().TryPlay(advert))
            return true;
        this.Town.Audio.UnMute();
        State = AdState.Failed;
        return false;
    }

    /// <summary>The last advert is settled.</summary>
    public void ResetState() => State = IsPlacementAvailable ? AdState.Ready : AdState.Unavailable;

    /// <summary>The advert has left the screen, and the town is heard again.</summary>
    /// <param name="isSeen">To its end.</param>
    internal void HandleEnd(bool isSeen)
    {
        if (State != AdState.Showing)
            return;
        this.Town.Audio.UnMute();
        State = isSeen ? AdState.Completed : AdState.Interrupted;
        if (isSeen)
            Source.HandleReward(placementInFocus, network);
    }

    protected override void LateFrame(float seconds)
    {
        if (State != AdState.Failed)
            return;
        this.Town.GUI.ActivateOkDialog(GenericDialogOkType.CantLoadVideoAd);
        ResetState();
    }
}
