namespace Brassmoor.Model;

/// <summary>
/// The toolbox. Its slots fill with gifts as time passes, one after the other, as long as a server backs the clock.
/// Whoever cannot wait may pay gems.
/// </summary>
public sealed partial class ItemVariableReward(GameState game) : Gadget(game)
{
    /// <summary>The stage of world 1 that brings it.</summary>
    public const int UnlockStageId = 5;

    /// <summary>A start so long ago that every slot is ready.</summary>
    const long LongAgo = 1;

    /// <summary>The instant from which the slots fill; -1 when locked.</summary>
    public long startTimeMs = -1;

    public bool hasPurchasedHalfTime;
    public bool hasPurchasedSecondSlot;

    /// <summary>Some players play without it.</summary>
    public bool ShouldExist =>
        Game.ABTestManager.Get<ABTest_2020_11_16_Mon>().ToolboxShouldExist && Game.ABTestManager.Get<ABTest_RemoveToolbox>().ToolboxShouldExist;

    public int NumSlots => hasPurchasedSecondSlot ? 2 : 1;

    /// <summary>How long a slot takes to fill.</summary>
    public long RefreshMs =>
        (long)Game.ABTestManager.Get<ABTest_ItemVariableRewardRefreshTime>().ItemVariableRewardRefreshHours
        * Constants.MillisecondsPerHour / (hasPurchasedHalfTime ? 2 : 1);

    /// <summary>How many gifts are ready. A clock that was set back makes none.</summary>
    public int NumClaimable => IsFilling ? (int)Math.Clamp(ElapsedMs / RefreshMs, 0, NumSlots) : 0;

    /// <summary>Milliseconds until the next gift is ready, while not all are.</summary>
    public long NextClaimableMs => RefreshMs * (NumClaimable + 1) - ElapsedMs;

    /// <summary>The price of not waiting for the first gift. A whole wait costs 200 gems.</summary>
    public int GemCostToRush => NumClaimable > 0 ? 0 : (int)Math.Min(200, (NextClaimableMs * 200 + RefreshMs - 1) / RefreshMs);

    bool IsFilling => IsUnlocked && startTimeMs != -1 && Game.ZvTime.IsClockTrustable;

    long ElapsedMs => Game.ZvTime.NowMs - startTimeMs;

    /// <summary>What began to fill by a clock that went ahead takes its usual time from now on.</summary>
    internal void Step()
    {
        if (IsFilling && ElapsedMs < 0)
            startTimeMs = Game.ZvTime.NowMs;
    }

    /// <summary>Makes every slot ready.</summary>
    public void FillNow() => startTimeMs = LongAgo;

    public void SpendGemsToRush()
    {
        if (NumClaimable == 0 && Game.Inventory.SpendGems(GemCostToRush, GemSinkType.RushToolbox))
            startTimeMs = Game.ZvTime.NowMs - RefreshMs;
    }

    public void PurchaseHalfTime()
    {
        if (hasPurchasedHalfTime)
        {
            Game.Server.SendGenericMessage("Variable Reward purchase half time again");
            return;
        }
        hasPurchasedHalfTime = true;
        // What is ready stays so, and the slot that fills keeps its share.
        if (IsFilling && NumClaimable < NumSlots)
            startTimeMs += ElapsedMs % RefreshMs / 2;
    }

    public void PurchaseSecondSlot()
    {
        if (hasPurchasedSecondSlot)
        {
            Game.Server.SendGenericMessage("Variable Reward purchase second slot again");
            return;
        }
        hasPurchasedSecondSlot = true;
        // The new slot comes full.
        if (IsUnlocked)
            startTimeMs = Math.Max(LongAgo, startTimeMs - RefreshMs);
    }

    /// <summary>Takes the toolbox away, for players who are to play without it.</summary>
    public void Remove() => (earnedLevels, startTimeMs) = (0, -1);

    protected override void HandleUnlock()
    {
        FillNow();
        Game.TutorialManager.ActivateNew(FlowTaskKind.UnlockItemVariableReward);
    }
}
