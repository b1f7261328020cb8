using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>
/// The auto-player: somebody who plays the game by himself, with a finger on its real buttons. Players never meet him; a test
/// makes one and lets him act once after each frame.
/// </summary>
public sealed partial class Monkey(GameScript town, MonkeyMode mode, Rand rand)
{
    readonly WeightedRandomizer<Plan> brain = new(rand);
    Plan? plan;
    double nextAction;

    /// <summary>The pause after each step: a fixed part, and the most that chance adds.</summary>
    public float ActionBaseDelay, ActionRandomDelay;

    /// <summary>On the map he leaves all stages before this one behind at once.</summary>
    public int CheatToStage;

    /// <summary>The area that he plays to its very end, again if he has done so before. Without one he goes on in the story.</summary>
    public int? AreaToFinish;

    /// <summary>The world to which he wants to travel. Without one he goes where the story leads him.</summary>
    public int? WorldToVisit;

    /// <summary>He goes to the live event that is on, and takes what he has won there. Otherwise he only has a look.</summary>
    public bool VisitsEvents;

    /// <summary>What he did last.</summary>
    public MonkeyAction LastAction { get; private set; }

    /// <summary>All that he can do now is to wait for coins.</summary>
    public bool IsWaiting { get; private set; }

    GameState Game => town.Game;
    Outside Outside => town.Game.Outside;
    double Now => town.Screen!.Time;

    /// <summary>One step: decides on at most one thing to do, and does it.</summary>
    public void Act()
    {
        LiftFinger();
        if (mode == MonkeyMode.Off || Now < nextAction || IsTapping || !Outside.isStartupComplete || town.IsSwitchingFocus)
            return;
        if (town.Ads.State is AdState.Loading or AdState.Showing)
            return;
        if (mode == MonkeyMode.VidCapFeeder)
        {
            PerformFeed();
            return;
        }
        IsWaiting = false;
        LookAround();
        TapRun();
        DelayNextActionAtLeast(ActionBaseDelay + (rand.F01 * ActionRandomDelay));
    }

    /// <summary>Forgets what he was about to do.</summary>
    public void Reset() => plan = null;

    public void DelayNextActionAtLeast(float seconds) => nextAction = Math.Max(nextAction, Now + seconds);

    void LookAround()
    {
        var (gui, lessons) = (town.GUI, town.Tutorials);
        if (gui.IsCurrentlyBlockingTouches || lessons.Narrator.IsSpeaking || lessons.Narration.IsActive)
            TapAnywhere();
        else if (lessons.ForcedClickButton is { } button)
            Tap(button);
        else if (lessons.Narrator is { IsAsking: true } narrator)
            Tap((BouncyButton?)Button<RedButton>(narrator) ?? Button<GreenButton>(narrator));
        else if (gui.TopDialog is { } dialog)
            LookAt(dialog);
        else if (lessons.IsInTutorialMode)
            TapAnywhere();
        else if (Outside.isMapInFocus)
            LookAtMap();
        else if (Outside.levelInFocus is { } stage)
            LookAtStage(stage);
    }

    /// <summary>Goes on with what he has begun at a place, or takes up one of the things that can be done there.</summary>
    void Decide(object place, Action consider)
    {
        if (plan?.Place != place)
        {
            brain.Clear();
            consider();
            plan = brain.TotalWeight > 0 ? brain.GetWeightedRandom() with { Place = place } : null;
        }
        if (plan == null)
            return;
        LastAction = plan.Action;
        if (plan.Act())
            Reset();
    }

    /// <summary>Something that could be done now.</summary>
    /// <param name="on">How much he wants it when he is curious.</param>
    /// <param name="timeStages">How much he wants it when he is in a hurry.</param>
    /// <param name="act">Does it, or a part of it; true when it is done.</param>
    void Consider(MonkeyAction action, int on, int timeStages, Func<bool> act) => brain.AddItem(Weight(on, timeStages), new(action, act));

    /// <summary>A button that could be tapped, if it can.</summary>
    void Consider(MonkeyAction action, int on, int timeStages, BouncyButton? button)
    {
        if (Weight(on, timeStages) > 0 && PointOn(button) != null)
            Consider(action, on, timeStages, () => Tap(button));
    }

    int Weight(int on, int timeStages) => mode == MonkeyMode.On ? on : timeStages;

    sealed record Plan(MonkeyAction Action, Func<bool> Act, object? Place = null);
}
