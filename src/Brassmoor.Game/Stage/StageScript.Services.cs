using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>What dialogs and lessons ask of the stage.</summary>
public sealed partial class StageScript
{
    Sequence? sequenceLevelScroll;

    /// <summary>From the first coin of a payment to its last.</summary>
    const float PaymentTime = 0.3f;

    /// <summary>When the last coins arrive that were sent here. What the shops earn all the time keeps nobody waiting.</summary>
    double paymentLands;

    /// <summary>Below this height of the world the tray hides the shops.</summary>
    public float Foot => Tray.IsLaid ? Tray.ButtonBackToMap.WorldPoint(new(0, 1)).Y : WorldPoint(default).Y;

    /// <summary>A dialog or a lesson holds the stage.</summary>
    public void Pause() => Hold(true);

    public void Unpause() => Hold(false);

    void Hold(bool isPaused)
    {
        this.Town.Game.Outside.isStagePaused = isPaused;
        foreach (var shop in shops)
            shop.PauseArt(isPaused);
    }

    /// <summary>Brings a shop into view. Returns the seconds that it takes; 0 when it can be seen already.</summary>
    public float ScrollToShop(ShopScript shop)
    {
        sequenceLevelScroll.KillIfNecessary(autoComplete: false);
        var (low, high) = (shop.WorldPoint(default).Y, shop.WorldPoint(new(0, 1)).Y);
        if (low >= scrollRect.WorldPoint(default).Y - 1 && high <= (Height / 2) - RoomForCounters(shop))
            return 0;
        var lowest = Math.Min(0, scrollRect.Height - scrollRectContent.Height);
        var goal = Math.Clamp((scrollRect.Height / 2) - street.Position.Y - (shop.Position.Y * street.Scale.Y), lowest, 0);
        scrollRect.Stop();
        sequenceLevelScroll = Motion.Play(new Sequence().Append(scrollRectContent.MoveYTo(goal, IStreet.ScrollToShopTime, Ease.InOutCubic)));
        return IStreet.ScrollToShopTime;
    }

    /// <summary>Shows where the street begins.</summary>
    internal void ScrollToFoot() => scrollRect.Share = default;

    /// <summary>Upgrades were claimed: the numbers of the shops that profit jump.</summary>
    public void ShowImprovements(IReadOnlyList<Improvement> claimed)
    {
        foreach (var shop in Street)
            shop.ShowImprovements(claimed);
    }

    public void PunchRaceClock() => Motion.Play(ButtonTimedStageExtensions.Graphic.PunchScale(new(0.15f), Beat.One, vibrato: 6));

    /// <summary>A dialog has closed: shops that stand still wait anew before they ask for a tap.</summary>
    public void ResetShopScriptLastRunFinishedTimes()
    {
        foreach (var shop in Street)
            shop.ResetInactiveGlow();
    }

    /// <summary>Coins fly from a point to the purse.</summary>
    public void CreateGoldFlyouts(int count, System.Numerics.Vector2 start, float seconds, double value, SoundEffect sound)
    {
        count = (int)Math.Min(count, value);
        if (count < 1)
            return;
        paymentLands = Screen!.Time + seconds;
        var first = count == 1 ? seconds : Math.Max(0.1f, seconds - PaymentTime);
        for (var i = 0; i < count; i++)
            this.Town.Emitter.GoldFlyout(start, first + (i * PaymentTime / Math.Max(1, count - 1)), i == 0 ? sound : SoundEffect.None);
    }

    /// <summary>A shop has got another level.</summary>
    public void HandleLevelUp(ShopScript shop, int index)
    {
        if (loadedLevel is not { } stage)
            return;
        if (stage.IsTimed)
            ButtonTimedStageExtensions.RefreshShopProgressBar(stage);
        if (AnimateShopIconsToGoals && shop.ShopState.currentLevel > 1)
            this.Town.Pools.ShopIconFlyout.Get(this).Init(shop, Goals.ShopGoals[index], () => SetLevelGoal(index, animate: true));
        else
            SetLevelGoal(index, animate: true);
        if (stage is { HasEnded: true, HasFinishedUpgrading: true })
            HandleStageCompletion(stage);
    }

    void SetLevelGoal(int index, bool animate)
    {
        if (Street[index].EndLevel > 0)
            Goals.SetLevelGoal(index, Street[index].ShopState, Street[index].EndLevel, animate);
    }
}
