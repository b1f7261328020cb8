namespace Brassmoor.Model;

/// <summary>
/// Waits to show the player an achievement that he has earned. When it ends, the achievement is his, even if the run in which
/// he earned it is over.
/// </summary>
public sealed class AchievementClaimer(Claimable claimable) : FlowTask(claimable.Game, FlowTaskKind.AchievementClaimer)
{
    public readonly Claimable claimable = claimable;

    public static bool QueuedForClaimable(Claimable claimable) =>
        claimable.Game.TutorialManager.ActiveTutorials.Any(t => t is AchievementClaimer claimer && claimer.claimable == claimable);

    public override bool HasSomethingToDo() => claimable.world.IsInFocus;

    /// <summary>Of several, the first in the area's list comes first.</summary>
    public override float GetPriority() => base.GetPriority() - ((float)claimable.IndexInArea / claimable.area.claimables.Count);

    public override void DeactivateTutorial()
    {
        base.DeactivateTutorial();
        if (!claimable.IsClaimed)
            claimable.Claim(force: true);
    }
}
