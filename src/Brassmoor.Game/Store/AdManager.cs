namespace Brassmoor.Game;

public enum AdState { Ready, Loading, Showing, Interrupted, Completed, Failed, Unavailable }

/// <summary>
/// Adverts that pay. Whoever shows one watches the state: Completed means that the reward is due, and a reset makes the next
/// one possible. There is nobody yet who delivers them.
/// </summary>
public sealed class AdManager
{
    public AdState State { get; set; } = AdState.Unavailable;

    /// <summary>An advert could be shown now.</summary>
    public bool IsAvailable => State == AdState.Ready;

    /// <summary>Shows one. False when there is none.</summary>
    public bool ShowAd() => false;

    /// <summary>The last advert is settled.</summary>
    public void ResetState()
    {
        if (State is AdState.Interrupted or AdState.Completed or AdState.Failed)
            State = AdState.Unavailable;
    }
}
