using System.Numerics;
using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>What changes from frame to frame.</summary>
public sealed partial class ShopScript
{
    /// <summary>Eight beats.</summary>
    const float SecondsTilInactiveGlow = 8 * Beat.One;

    const float EnergyFillSpeed = 4, StripeSpeed = 240, SlowestStripes = 180, FastestStripes = 400, RushedStripes = 140;

    /// <summary>Gold at a shop that is rushed: it glows like iron.</summary>
    static readonly Vector4 rushed = new(1, 0.62f, 0.45f, 1);

    bool isFillingEnergy;

    TimeRush? warp;

    bool IsTimeWarping => warp is { IsRollingBack: true };

    bool WantsEnergyBar => ShopState.ShowEnergy || warp != null;

    /// <summary>How fast stripes run.</summary>
    float Pace(float usual) => warp?.SpeedOfStripes ?? usual;

    /// <summary>How hard the player drives the shop, from 0 to 1.</summary>
    float CurrentPercentOfMaxTapRush => (1 - ShopState.tapRushPercent) / (1 - World.TapRushPercentMin);

    /// <summary>Follows the shop; called late in each frame, when all of them have lived on.</summary>
    public void UpdateState(float seconds)
    {
        if (language != Loc.Version)
            UpdateLevelUpCost();
        if (EndLevel < 1 || ShopState.world.IsUIPaused)
        {
            ButtonLevelUp.IsInteractable = ButtonRun.IsInteractable = false;
            return;
        }
        warp = ShopState.currentLevel > 0 ? Street.Rush : null;
        UpdateButtons();
        card.progressBarCoins.Shine(ShopState.IsShopRunning, seconds);
        card.progressBarEnergy.Shine(ShopState.IsShopRunning, seconds);
        UpdateRunTimeText();
        FollowBonus();
        if (WantsEnergyBar != card.EnergyAlpha > 0 && this.Town.GUI.Open<UpgradesDialogScript>() == null) // it would not be seen behind the list
            ChangeEnergy();
        UpdateCoinsBar(seconds);
        UpdateEnergy(seconds);
        boostSlots.Show(ShopState.config.activeBoosts);
        if (boostInfoTooltip.IsActive)
            boostInfoTooltip.Refresh(ShopState);
        GlowIfInactive();
    }

    void UpdateButtons()
    {
        var (street, isPlaying) = (Street, ShopState.area.currentStage is { Status: StageStatus.Playing });
        if (street.IsSelectingBuildingForBoost)
        {
            ButtonLevelUp.IsInteractable = ButtonRun.IsInteractable = isPlaying && BoostManager.CanUseBoostOnShopState(ShopState, street.BoostBeingUsed);
            return;
        }
        var cost = ShopState.LevelUpCost;
        var canPay = cost <= ShopState.area.Coins && cost <= this.Town.CoinsHUD.TextTween.VisibleValue;
        SetInteractable(ButtonLevelUp, isPlaying && canPay && !IsDone);
        ButtonRun.IsInteractable = isPlaying && ShopState.currentLevel > 0;
    }

    static void SetInteractable(LevelUpButton button, bool isInteractable)
    {
        if (button.IsInteractable != isInteractable)
            button.IsInteractable = isInteractable;
    }

    void UpdateCoinsBar(float seconds)
    {
        var bar = card.progressBarCoins;
        var rush = CurrentPercentOfMaxTapRush;
        bar.FillTint = Vector4.Lerp(Vector4.One, rushed, MathF.Round(rush * 16) / 16);
        if (IsTimeWarping || ShopState is { ShouldTickInfinitely: true, IsShopRunning: true })
            bar.Run(seconds * Pace(float.Lerp(FastestStripes, SlowestStripes, (float)Math.Min(1, ShopState.RunTimeMs / 400)) + (RushedStripes * rush)));
        else
            bar.Value = ShopState.RunPct;
    }

    void UpdateEnergy(float seconds)
    {
        var bar = card.progressBarEnergy;
        UpdateEnergyTimeText();
        if (!WantsEnergyBar)
            return;
        if (IsTimeWarping || ShopState is { hasInfiniteEnergy: true, IsShopRunning: true })
        {
            isFillingEnergy = false;
            bar.Run(seconds * Pace(StripeSpeed));
            return;
        }
        var target = ShopState.EnergyPercentRemaining;
        isFillingEnergy &= bar.Value < target;
        bar.Value = isFillingEnergy ? Math.Min(target, bar.Value + (EnergyFillSpeed * seconds)) : target;
    }

    /// <summary>A shop that has stood still for long asks for a tap.</summary>
    void GlowIfInactive()
    {
        var isIdle = ShopState is { currentLevel: > 0, IsShopStopped: true } && shopArtScript is { currentGlowType: ShopGlowType.None }
            && ShopState.area.currentStage is { Status: StageStatus.Playing }
            && Now > lastInactiveGlowEventUnscaledTime + SecondsTilInactiveGlow;
        if (isIdle && !this.Town.GUI.HasOpenDialogs && !this.Town.Game.Outside.isInTutorialMode)
            SetGlowing(ShopGlowType.Inactive, animate: true);
    }
}
