using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>Which class plays which kind of task.</summary>
static class TutorialTypes
{
    public static Tutorial Make(FlowTaskKind kind) => kind switch
    {
        FlowTaskKind.AchievementClaimer => new AchievementDelivery(),
        FlowTaskKind.ExplainStageGoals => new ExplainStageGoals(),
        FlowTaskKind.FirstLaunch => new FirstLaunch(),
        FlowTaskKind.LevelUpFirstShop => new LevelUpFirstShop(),
        FlowTaskKind.Stage1_UnlockFirstShop => new Stage1_UnlockFirstShop(),
        FlowTaskKind.Stage2_ClaimFirstUpgrade => new Stage2_ClaimFirstUpgrade(),
        FlowTaskKind.Stage3_ForceClaimUpgrades => new Stage3_ForceClaimUpgrades(),
        FlowTaskKind.UnlockSecondShop => new UnlockSecondShop(),
        FlowTaskKind.NarrationStepper => new NarrationPlayer(),
        FlowTaskKind.StageEnterer => new StageEnterer(),
        FlowTaskKind.StageStarter => new StageStarter(),
        FlowTaskKind.StageUnlocker => new StageUnlocker(),
        FlowTaskKind.ThingFoundOpener => new ThingFoundDelivery(),
        FlowTaskKind.UnlockNewZone => new ZoneIntroducer(),
        _ => new Unseen(),
    };

    /// <summary>For what has no show: the player gets what it brings, without a word.</summary>
    sealed class Unseen : Tutorial
    {
        public override void TakeAction() => Task.DeactivateTutorial();
    }
}
