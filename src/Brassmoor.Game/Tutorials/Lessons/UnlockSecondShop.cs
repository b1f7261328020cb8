using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The second shop opens, as soon as the first has earned what that costs.</summary>
sealed class UnlockSecondShop : Tutorial
{
    public override bool ShouldDeactivate => HighestUnlockedStage > 1;

    public override bool HasSomethingToDo => IsPlayingStage(1) && (HasBegun || IsOpen || Coins >= Shop(1).ShopState.LevelUpCost);

    bool IsOpen => Shop(1).ShopState.currentLevel > 0;

    public override void TakeAction()
    {
        if (IsOpen || HasBegun)
            Celebrate();
        else
            Open(Shop(1));
    }

    /// <summary>The card comes out of the shop before the dimming has gone.</summary>
    void Celebrate()
    {
        if (UnlockedCard is { } card)
            Lift(card, SortingOrderPosition.AboveImageFlyouts);
        End(FlowTaskKind.ExplainStageGoals);
    }

    void Open(ShopScript shop)
    {
        EnsureUserHasCoins(shop.ShopState.LevelUpCost);
        Lift(Town.Stage.CoinsHUD);
        Lift(shop);
        ForceClick(shop.ButtonLevelUp, TapperOrientation.UpRight,
            new(Loc.S("Let’s open our <color=!highlight>second shop.</color>"), NarratorPosition.Top, "Viz"));
    }
}
