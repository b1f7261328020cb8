using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>Which class plays which kind of task.</summary>
static class TutorialTypes
{
    public static Tutorial Make(FlowTaskKind kind) => kind switch
    {
        FlowTaskKind.FirstLaunch => new FirstLaunch(),
        FlowTaskKind.NarrationStepper => new NarrationPlayer(),
        FlowTaskKind.StageEnterer => new StageEnterer(),
        FlowTaskKind.StageStarter => new StageStarter(),
        FlowTaskKind.StageUnlocker => new StageUnlocker(),
        FlowTaskKind.UnlockNewZone => new ZoneIntroducer(),
        _ => new Unseen(),
    };

    /// <summary>For what has no show: the player gets what it brings, without a word.</summary>
    sealed class Unseen : Tutorial
    {
        public override void TakeAction() => Task.DeactivateTutorial();
    }
}
