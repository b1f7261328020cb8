using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>What shops, and what is done for them, ask of the street on which they stand.</summary>
public interface IStreet
{
    /// <summary>Of the shade over all that cannot take a boost. The shops that can lie above it.</summary>
    internal const int ChoiceLayer = 10;

    internal const float ScrollToShopTime = 0.6f;

    /// <summary>In the order of the stage. Those that it does not need are not active.</summary>
    IReadOnlyList<ShopScript> Shops { get; }

    /// <summary>Below this height of the world the tray hides the shops.</summary>
    float Foot { get; }

    /// <summary>The player chooses the shop that gets a boost.</summary>
    bool IsSelectingBuildingForBoost { get; }

    /// <summary>The boost that he has in his hand.</summary>
    BoostType BoostBeingUsed { get; }

    /// <summary>The coin warp that plays over the street.</summary>
    TimeRush? Rush { get; set; }

    /// <summary>A dialog or a lesson holds the stage.</summary>
    void Pause();

    void Unpause();

    /// <summary>Brings a shop into view. Returns the seconds that it takes; 0 when it can be seen already.</summary>
    float ScrollToShop(ShopScript shop);

    /// <summary>Shops that have use for the boost glow until one is tapped.</summary>
    void EnterUseBoostMode(BoostType boostType, bool isPaid, float seconds = Beat.Half);

    /// <summary>Why no shop here can take a boost; null when one can.</summary>
    BoostUseErrorReason? FindReasonAgainst(BoostType boost);

    /// <summary>The player has chosen.</summary>
    /// <param name="boost">As it hangs over the shop.</param>
    void UseBoostOn(ShopScript shop, Node boost);

    /// <summary>A shop has got another level.</summary>
    void HandleLevelUp(ShopScript shop, int index);

    /// <summary>An upgrade was claimed: its button tells of the next one.</summary>
    void HandleClaim();

    /// <summary>Upgrades were claimed: the numbers of the shops that profit jump.</summary>
    void ShowImprovements(IReadOnlyList<Improvement> claimed);

    /// <summary>The race goes on, and the eye finds its clock.</summary>
    void PunchRaceClock();
}
