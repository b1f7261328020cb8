namespace Brassmoor.Model;

/// <summary>
/// All who hear what happens, in the order in which they are told: those who count, the screen, and who only watches. What
/// <see cref="IAudience"/> learns to tell is passed on here; the compiler misses it otherwise.
/// </summary>
public sealed class Audience
{
    readonly IAudience?[] seats = new IAudience?[4];

    /// <summary>Counts what the player does, before a screen changes anything.</summary>
    public IAudience? Counter { get => seats[0]; set => seats[0] = value; }

    /// <summary>Notes how often he has done it.</summary>
    public IAudience? Conversions { get => seats[1]; set => seats[1] = value; }

    /// <summary>Shows it.</summary>
    public IAudience? Screen { get => seats[2]; set => seats[2] = value; }

    /// <summary>A test, or a tool that plays.</summary>
    public IAudience? Watcher { get => seats[3]; set => seats[3] = value; }

    /// <summary>Those who listened to another game listen to this one from now on. Each game does its own counting.</summary>
    internal void TakeOver(Audience other) => (Screen, Watcher) = (other.Screen, other.Watcher);

    public void WorldUnlocked(World world)
    {
        foreach (var listener in seats)
            listener?.WorldUnlocked(world);
    }

    public void AreaUnlocked(Area area)
    {
        foreach (var listener in seats)
            listener?.AreaUnlocked(area);
    }

    public void AreaCompleted(Area area)
    {
        foreach (var listener in seats)
            listener?.AreaCompleted(area);
    }

    public void ZoneUnlocked(Zone zone)
    {
        foreach (var listener in seats)
            listener?.ZoneUnlocked(zone);
    }

    public void StageUnlocked(LevelState stage)
    {
        foreach (var listener in seats)
            listener?.StageUnlocked(stage);
    }

    public void StageStarted(LevelState stage)
    {
        foreach (var listener in seats)
            listener?.StageStarted(stage);
    }

    public void StageEnded(LevelState stage)
    {
        foreach (var listener in seats)
            listener?.StageEnded(stage);
    }

    public void StageWon(LevelState stage)
    {
        foreach (var listener in seats)
            listener?.StageWon(stage);
    }

    public void RunsCompleted(ShopState shop, long runs, double coins)
    {
        foreach (var listener in seats)
            listener?.RunsCompleted(shop, runs, coins);
    }

    public void CoinsWaiting(Area area)
    {
        foreach (var listener in seats)
            listener?.CoinsWaiting(area);
    }

    public void AdCompleted(AdPlacement placement, string network)
    {
        foreach (var listener in seats)
            listener?.AdCompleted(placement, network);
    }

    public void AdClicked()
    {
        foreach (var listener in seats)
            listener?.AdClicked();
    }

    public void BoostUsed(BoostType type, ShopState? shop, bool isPaid)
    {
        foreach (var listener in seats)
            listener?.BoostUsed(type, shop, isPaid);
    }

    public void LabTicksCompleted(Lab lab, long ticks)
    {
        foreach (var listener in seats)
            listener?.LabTicksCompleted(lab, ticks);
    }

    public void GemsEarned(int gems)
    {
        foreach (var listener in seats)
            listener?.GemsEarned(gems);
    }

    public void GemsSpent(int gems, GemSinkType sinkType)
    {
        foreach (var listener in seats)
            listener?.GemsSpent(gems, sinkType);
    }

    public void LessonEnded(FlowTaskKind lesson)
    {
        foreach (var listener in seats)
            listener?.LessonEnded(lesson);
    }

    public void LabResearched(Lab lab, int shopId, int trackIndex)
    {
        foreach (var listener in seats)
            listener?.LabResearched(lab, shopId, trackIndex);
    }

    public void AchievementUnlocked(Claimable claimable)
    {
        foreach (var listener in seats)
            listener?.AchievementUnlocked(claimable);
    }

    public void RewardClaimed(Reward reward)
    {
        foreach (var listener in seats)
            listener?.RewardClaimed(reward);
    }

    public void OfferReported(StoreItemConfigOffer offer, string what)
    {
        foreach (var listener in seats)
            listener?.OfferReported(offer, what);
    }

    public void ThingFound(RewardPackage package)
    {
        foreach (var listener in seats)
            listener?.ThingFound(package);
    }

    public void PurchaseInitiated(IapPromo promo, int worldId)
    {
        foreach (var listener in seats)
            listener?.PurchaseInitiated(promo, worldId);
    }

    public void HandlePlayerReplaced()
    {
        foreach (var listener in seats)
            listener?.HandlePlayerReplaced();
    }

    public void HandleReport(GenericMessage message)
    {
        foreach (var listener in seats)
            listener?.HandleReport(message);
    }

    public void HandleStorageTrouble(StorageTrouble trouble)
    {
        foreach (var listener in seats)
            listener?.HandleStorageTrouble(trouble);
    }
}
