namespace Brassmoor.Model;

/// <summary>What something in the store is paid with.</summary>
public enum CostType { Gems, RealMoney }

/// <summary>Whatever a card of the store can show and sell. A card asks anew each time, and shows what has changed.</summary>
public interface IStoreItemConfig
{
    /// <summary>What stands on the card.</summary>
    string Name { get; }

    /// <summary>How much of it there is; empty for what is sold by the piece.</summary>
    string Amount { get; }

    string CostString { get; }

    CostType CostType { get; }

    /// <summary>How much better a deal it is; empty when it is none.</summary>
    string ValueString { get; }

    /// <summary>A word of praise across the card; mostly empty.</summary>
    string BannerText { get; }

    /// <summary>The player has come far enough for it.</summary>
    bool IsUnlocked { get; }

    /// <summary>It is for sale, whether the player can pay for it or not.</summary>
    bool ShouldBePurchasableInStore { get; }

    /// <summary>Why it is not.</summary>
    string UnavailableText { get; }

    /// <summary>Buys it.</summary>
    void Purchase();
}
