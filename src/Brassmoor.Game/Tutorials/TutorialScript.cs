using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>Plays what waits for the player: deliveries, lessons, scenes. The queue says whose turn it is.</summary>
public sealed partial class TutorialScript : Node, IFlowTaskHost
{
    readonly Dictionary<FlowTask, Tutorial> shows = [];

    /// <summary>The layer of the mask that leaves only some buttons to be tapped; null when there is none.</summary>
    public int? TapMaskOrder { get; private set; }

    /// <summary>Something goes on that no task may interrupt.</summary>
    public bool IsScreenMoving =>
        this.Town.IsSwitchingFocus || this.Town.Map.IsAnimating || this.Town.Stage.IsAnimating
        || this.Town.Game.Outside is { worldInFocus: null } or { areaInFocus: null };

    bool IFlowTaskHost.ShouldDeactivate(FlowTask task)
    {
        var show = ShowOf(task);
        show.UpdateState();
        return show.ShouldDeactivate;
    }

    bool IFlowTaskHost.IsReadyFor(FlowTask task)
    {
        var show = ShowOf(task);
        return !show.ShouldBlockTutorial && show.HasSomethingToDo;
    }

    void IFlowTaskHost.TakeAction(FlowTask task) => ShowOf(task).TakeAction();

    void IFlowTaskHost.CleanUp(FlowTask task)
    {
        if (shows.Remove(task, out var show)) show.CleanUp();
    }

    Tutorial ShowOf(FlowTask task)
    {
        if (shows.TryGetValue(task, out var show)) return show;
        show = TutorialTypes.Make(task.Kind);
        (show.Task, show.Town) = (task, this.Town);
        return shows[task] = show;
    }
}
