namespace Brassmoor.Model;

/// <summary>What calls a player back who is elsewhere.</summary>
/// <param name="Tag">Its kind, with a number where there are several.</param>
/// <param name="DelayInSeconds">Counts from when the list was made.</param>
public sealed record Notification(string Tag, long DelayInSeconds, string Title, string Body);

/// <summary>Reminders that the player can switch off. The numbers are stored in his save.</summary>
[Flags]
public enum NotificationType
{
    None = 0,
    EnergyRecharge = 1,
    Toolbox = 2,
    Lab = 4,
    World1Coins = 8,
    All = EnergyRecharge | Toolbox | Lab | World1Coins,
}
