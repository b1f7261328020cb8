namespace Brassmoor.Model;

/// <summary>
/// What the rules report, at the very point where it happens. Narration, lessons, offers, analytics and screens listen;
/// every method has an empty body, so a listener writes only what it cares for.
/// </summary>
public interface IAudience
{
    /// <summary>Rewards were given at once, as after a purchase; whoever has a screen shows them.</summary>
    void ThingFound(RewardPackage package)
    {
    }

    /// <summary>Something is wrong with the saved game, and the player should know: show <c>trouble.Text()</c>.</summary>
    void HandleStorageTrouble(StorageTrouble trouble)
    {
    }
}

/// <summary>Nobody listens: a game without a screen.</summary>
public sealed class SilentAudience : IAudience;
