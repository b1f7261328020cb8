using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>Plays what waits for the player: deliveries, lessons, scenes. The queue says whose turn it is.</summary>
public sealed partial class TutorialScript : Node, IFlowTaskHost, IButtonGuard
{
    readonly Dictionary<FlowTask, Tutorial> shows = [];

    public TutorialScript()
    {
        Children = [Hints, tapMaskCanvas, Narration, Narrator];
        Narrator.Text.Finished += HandleSpeechFinished;
        Narration.Typed += Mumble;
        Narrator.Text.Typed += Mumble;
    }

    public TapPromptScript Hints { get; } = new();

    /// <summary>Something goes on that no task may interrupt.</summary>
    public bool IsScreenMoving =>
        this.Town.IsSwitchingFocus || this.Town.Map.IsAnimating || this.Town.Stage.IsAnimating || Narration.IsAnimating
        || this.Town.Game.Outside is { worldInFocus: null } or { areaInFocus: null };

    /// <summary>Nothing moves and no dialog is open: there is room for what is new.</summary>
    public bool IsScreenQuiet => !IsScreenMoving && !this.Town.GUI.HasOpenDialogs;

    /// <summary>What plays at the moment.</summary>
    Tutorial? Underway => this.Town.Game.TutorialManager.UnderwayTutorial is { } task ? shows.GetValueOrDefault(task) : null;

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

    void IFlowTaskHost.TakeAction(FlowTask task)
    {
        if (!IsWaitingForPlayer(task))
            ShowOf(task).TakeAction();
    }

    /// <summary>The task has asked something of the player, who has not done it yet.</summary>
    bool IsWaitingForPlayer(FlowTask task) => forced != null || Narrator.IsAsking || IsTold(task);

    void IFlowTaskHost.CleanUp(FlowTask task)
    {
        if (!shows.TryGetValue(task, out var show))
            return;
        if (show == Underway)
            DisableTutorialMode();
        shows.Remove(task);
        if (IsMaskThere)
            fading.Add(show.TakeManipulations());
        else
            show.TakeManipulations().Cleanup();
        show.CleanUp();
        BrieflyIgnoreAllTouches(0.1f);
    }

    /// <summary>
    /// A task that has lost the place of which it speaks must not keep the screen: it gives it back, and goes on when the player
    /// comes there again.
    /// </summary>
    void ReleaseWhoIsIdle()
    {
        if (Underway is not { } show || IsScreenMoving || (show.Task.HasSomethingToDo() && show.HasSomethingToDo))
            return;
        DisableTutorialMode();
        show.TakeManipulations().Cleanup(); // there are some left when it had not dimmed the screen yet
        this.Town.Game.TutorialManager.Postpone();
    }

    Tutorial ShowOf(FlowTask task)
    {
        if (shows.TryGetValue(task, out var show))
            return show;
        show = TutorialTypes.Make(task.Kind);
        (show.Task, show.Town) = (task, this.Town);
        return shows[task] = show;
    }
}
