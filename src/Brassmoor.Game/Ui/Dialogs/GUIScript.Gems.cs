using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The tabs of the store, from the left.</summary>
public enum StoreTab { Featured, Gems, Warps, Boosts, Extras }

public sealed partial class GUIScript
{
    /// <summary>The room that the close button of a sheet needs in the corner of the gems.</summary>
    const float Aside = 170;

    bool areGemsAside;

    /// <summary>Opens the store at one of its tabs.</summary>
    public Action<StoreTab> OpenStoreDialog = static _ => { };

    /// <summary>Something that costs gems is open: the player must see how many he has, wherever he is.</summary>
    public bool ShowsGems => activeDialogs.Exists(static dialog => dialog.ShowsGems);

    /// <summary>Whether the player owns a boost or the gems for one. If not, he is told where to find some.</summary>
    public bool CanPayFor(BoostType boost) =>
        this.Town.Game.Inventory.BoostCount(boost) > 0 || CanPay(this.Town.Game.BoostManager.BoostGemCost(boost));

    /// <summary>Whether the player has so many gems. If not, he is led to where there are some: this is the one door for gems that are missing.</summary>
    public bool CanPay(int gems)
    {
        if (this.Town.Game.Inventory.gems >= gems)
            return true;
        OpenStoreDialog(StoreTab.Gems);
        return false;
    }

    /// <summary>Shows the gems above the topmost dialog that needs them. For a sheet they step aside.</summary>
    void PlaceGems()
    {
        var gems = this.Town.GemsHUD;
        var dialog = activeDialogs.FindLast(static dialog => dialog.ShowsGems);
        gems.Layer = dialog?.Layer + 1;
        this.Town.SetGemsPanel(animate: false);
        var isAside = dialog is { IsFullScreen: true, State: not BaseDialogAnimationState.AnimatingOut };
        if (isAside == areGemsAside)
            return;
        areGemsAside = isAside;
        Motion.Play(gems.MoveBy(new(isAside ? -Aside : Aside, 0), Beat.Half, Ease.OutBack));
    }
}
