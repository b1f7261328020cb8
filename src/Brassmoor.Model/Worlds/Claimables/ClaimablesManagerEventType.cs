namespace Brassmoor.Model;

/// <summary>What can bring a goal nearer.</summary>
public enum ClaimablesManagerEventType { All, BeatStage, ShopLevelup, UnlockShopBoosts, UnlockTimeWarps }
