using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Runs that were completed on the screen.</summary>
public sealed partial class ShopScript
{
    const float ShakeTime = 0.2f;

    static readonly SoundEffect[] coinSounds = [SoundEffect.Coins1, SoundEffect.Coins2, SoundEffect.Coins3, SoundEffect.Coins4, SoundEffect.Coins4];

    Tween? sequenceShake;

    /// <summary>The coins of runs rise from the card and fly to the purse.</summary>
    public void HandleRuns(long runs, double coins)
    {
        lastInactiveGlowEventUnscaledTime = Now;
        shopArtScript?.HandleRuns(runs);
        if (ShopState.ShouldTickInfinitely) return;
        this.Town.Audio.PlaySoundEffect(indexInLevel < coinSounds.Length ? coinSounds[indexInLevel] : SoundEffect.Coins1);
        this.Town.Emitter.RunCoinsFlyout(this, card.textRunCoins, coins, ShopState.world.IsTutorialWorld);
        Shake();
    }

    void Shake()
    {
        if (sequenceShake.IsAlive() || shopArtScript == null) return;
        sequenceShake = Motion.Play(shopArtScript.bouncyButtonTarget.ShakePosition(Math.Min(ShakeTime, ShopState.RunTimeSec), 15));
    }
}
