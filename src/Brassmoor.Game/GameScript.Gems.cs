using System.Numerics;
using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

public sealed partial class GameScript
{
    /// <summary>What the last of several gems needs longer than the first.</summary>
    const float GemsApart = 0.3f;

    TouchBlock? gemsInFlight;

    /// <summary>The gems, in the upper right corner of the map.</summary>
    public GemsHUD GemsHUD { get; } = new() { Box = Box.At(Vector2.One, 372, 112, -222, -114), IsActive = false };

    /// <summary>Gems are on their way to their counter.</summary>
    internal bool AreGemsInFlight => gemsInFlight is { IsHeld: true };

    /// <summary>The money of the area in focus.</summary>
    public Picture AreaCoinCurrent => Game.Outside.areaInFocus?.Coin ?? SpriteManager.coin_g;

    /// <summary>Shows the gems that the player has. They are seen on the map, and where something costs gems.</summary>
    public void SetGemsPanel(bool animate)
    {
        GemsHUD.IsActive = GUI.ShowsGems || (Game.Outside.isMapInFocus && Game.AreGemsUnlocked);
        GemsHUD.TextTween.Set(Game.Inventory.gems, up: animate && GemsHUD.IsActive ? TextTweenSetType.Roll : TextTweenSetType.Snap);
    }

    /// <summary>Shows what the player has got. Gems that he has lost are only counted.</summary>
    public void Show(RewardPackage package)
    {
        if (package.NumGems < 0)
            SetGemsPanel(animate: true);
        else
            GUI.Dialog<ThingFoundDialogScript>().ActivateDialog(package);
    }

    /// <summary>Lets the gems that the player has just got fly to their counter. Nothing can be tapped until they are there.</summary>
    public void CreateGemFlyouts(int numFlyouts, Vector2 startPosition, float totalDuration, int totalValue)
    {
        var count = Math.Min(numFlyouts, totalValue);
        if (count < 1)
        {
            Game.Server.SendGenericMessage("CreateGemFlyouts has numFlyouts = 0");
            return;
        }
        (gemsInFlight ??= new(GUI, nameof(GemFlyoutScript))).Hold();
        var first = count == 1 ? totalDuration : Math.Max(0.1f, totalDuration - GemsApart);
        for (var i = 0; i < count; i++)
            Emitter.GemFlyout(startPosition, first + (i * GemsApart / Math.Max(1, count - 1)), totalValue / count, i == 0
                ? SoundEffect.Gems
                : SoundEffect.None);
    }

    /// <summary>The last gem has landed, or was taken back.</summary>
    internal void HandleGemFlyoutsGone()
    {
        GemsHUD.TextTween.Set(Game.Inventory.gems, up: TextTweenSetType.Roll);
        gemsInFlight?.Release();
    }
}
