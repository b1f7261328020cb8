using Brassmoor.Model;

namespace Brassmoor.Campaign;

/// <summary>
/// What somebody comes back for, besides the next level: a race, a scene, a lesson, a new shop, an achievement that pays. It keeps
/// the longest time that he had to wait for one.
/// </summary>
public sealed class Reasons(GameState game) : IFlowTaskHost
{
    double last;
    int lastStage = 1;

    /// <summary>Seconds on the clock.</summary>
    public double LongestStretch { get; private set; }

    /// <summary>The stages in which it began and ended.</summary>
    public (int From, int To) Where { get; private set; }

    /// <summary>There was one just now.</summary>
    public void Note(int stage)
    {
        var now = game.ZvTime.UnscaledTime;
        if (now - last > LongestStretch)
            (LongestStretch, Where) = (now - last, (lastStage, stage));
        (last, lastStage) = (now, stage);
    }

    void IFlowTaskHost.TakeAction(FlowTask task)
    {
        if (task.Kind == FlowTaskKind.NarrationStepper || task.Kind.Priority == 0)
            Note(game.Player.HighestUnlockedStageId);
        task.DeactivateTutorial();
    }
}
