namespace Brassmoor.Model;

/// <summary>What a lesson leaves behind, whether it was played to its end, cut short or never shown.</summary>
public partial class FlowTask
{
    void GiveWhatItTeaches()
    {
        switch (Kind)
        {
            case FlowTaskKind.Stage4_UseATimeWarp:
                Game.Analytics.numUsed[BoostType.TimeWarp1] = Math.Max(1, Game.Analytics.NumUsed(BoostType.TimeWarp1));
                Game.BoostManager.UnlockTimeWarps();
                break;
            case FlowTaskKind.IntroduceBoosts:
            case FlowTaskKind.Stage5_UnlockShopBoosts when !Game.ABTestManager.Get<ABTest_Tutorials>().UseTutorialWorld:
                Game.BoostManager.UnlockSpeedBoosts();
                Game.BoostManager.UnlockCoinBoosts();
                Game.BoostManager.UnlockEnergyBoosts();
                new RewardShopBoostPack(Game, BoostPackType.Tutorial1).CreateRewardPackage().Deliver();
                break;
            case FlowTaskKind.After_Stage8_StarterPack when !Game.WorldManager.World1.UsesPrologue:
                Game.OffersEngine.UnlockStarterPack();
                break;
            case FlowTaskKind.UnlockItemWorld2Energy when !Game.ItemWorld2Energy.HasShopAdapter(ItemWorld2Energy.StartAdapterShopId):
                new RewardWorld2EnergyShopAdapter(Game, ItemWorld2Energy.StartAdapterShopId).CreateRewardPackage().Deliver();
                break;
        }
    }
}
