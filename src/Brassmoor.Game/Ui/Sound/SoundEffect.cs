namespace Brassmoor.Game;

/// <summary>Every effect of the game.</summary>
public enum SoundEffect
{
    AdViewerShow,
    BoostAnimFlyDown, BoostAnimFlyUp,
    ButtonClickDown, ButtonClickUp,
    Coins1, Coins2, Coins3, Coins4,
    CoinsPouring1, CoinsPouring2, CoinsPouring3,
    DialogClose, DialogOpen,
    Drill, DrillClicks,
    Earthquake, Firework, Gems, GoalsWhoosh, GoldBling,
    GoldenRimDown, GoldenRimReward0, GoldenRimReward1, GoldenRimReward2, GoldenRimReward3, GoldenRimShuffle, GoldenRimUp, GoldenRimWoosh,
    GoldLanding, ItemFound, ItemFoundShimmer,
    LevelComplete, LevelCompleteFailed, LevelCompleteTextLanding, LevelDotUnlock, LevelUpShop, LevelUpShopWithMultiplier,
    None,
    NotificationAppear, Oink, PigTrot, PortalReveal, RobotCharge, Shine, ShopUnlock, ShopUpgradeCollect,
    SlamNegative, SlamPositive, StorePurchaseSuccessful,
    Timewarp1, Timewarp2, Timewarp3,
    Thud,
    Typewriter1, Typewriter2, Typewriter3, Typewriter4, Typewriter5, Typewriter6,
    UIElementTap,
    VariableRewardOpen, VariableRewardUnlock, VariableRewardShake1, VariableRewardShake2, VariableRewardShake3,
}
