using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Runs that were completed on the screen.</summary>
public sealed partial class ShopScript
{
    const float ShakeTime = 0.2f;

    static readonly SoundEffect[] coinSounds = [SoundEffect.Coins1, SoundEffect.Coins2, SoundEffect.Coins3, SoundEffect.Coins4, SoundEffect.Coins4];

    Tween? sequenceShake;

    /// <summary>Where the next amount rises: by turns to the left and to the right of the middle.</summary>
    float sideOfCoins = 70;

    /// <summary>The coins of runs rise before the building and fly to the purse.</summary>
    public void HandleRuns(long runs, double coins)
    {
        lastInactiveGlowEventUnscaledTime = Now;
        shopArtScript?.HandleRuns(runs);
        if (ShopState.ShouldTickInfinitely)
            return;
        this.Town.Audio.PlaySoundEffect(indexInLevel < coinSounds.Length ? coinSounds[indexInLevel] : SoundEffect.Coins1);
        if (!boostInfoTooltip.IsActive)
            this.Town.Emitter.RunCoinsFlyout(ButtonRun, coins, sideOfCoins = -sideOfCoins, ShopState.world.IsTutorialWorld);
        Shake();
        SendCoins();
    }

    /// <summary>What took long is worth more than a number: coins fly to the purse, the more the longer it took.</summary>
    void SendCoins()
    {
        var count = ShopState.RunTimeSec switch { < 2.5f => 0, < 10 => 1, < 60 => 3, _ => 6 };
        for (var i = 0; i < count; i++)
            this.Town.Emitter.GoldFlyout(card.imageRunCoinsCoin.WorldPoint(new(0.5f)), Beat.One + (i * 0.08f));
    }

    void Shake()
    {
        if (sequenceShake.IsAlive() || shopArtScript == null)
            return;
        sequenceShake = Motion.Play(shopArtScript.bouncyButtonTarget.ShakePosition(Math.Min(ShakeTime, ShopState.RunTimeSec), 15));
    }
}
