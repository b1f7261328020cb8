using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>A new level is a small party.</summary>
public sealed partial class ShopScript
{
    const float StampTime = 0.6f;
    const long MsBetweenLevelUpSounds = 250;

    Sequence? sequenceLevelUp, sequenceCheckStampDown;
    Tween? levelNumber;
    long lastLevelupSfxMs = -1;

    /// <summary>The texts in which the cost was written.</summary>
    int language;

    /// <summary>The check is still falling onto the button: the seconds that it takes; else 0.</summary>
    public float StampTimeLeft => sequenceCheckStampDown.IsAlive() ? sequenceCheckStampDown!.Duration - sequenceCheckStampDown.Elapsed : 0;

    bool IsDone => EndLevel > 0 && ShopState.currentLevel >= EndLevel;

    /// <summary>Takes over the shop's level.</summary>
    public void UpdateLevel(bool animate)
    {
        shopArtScript?.HandleUpdateLevel(ShopState.currentLevel, animate);
        UpdateLevelUpCost();
        StampCheck(animate);
        if (animate)
            Rejoice();
        else
            ShowLevel();
        UpdateState(0);
    }

    public void UpdateLevelUpCost()
    {
        Span<char> buffer = stackalloc char[64];
        language = Loc.Version;
        ButtonLevelUp.IsDone = IsDone;
        if (!IsDone)
            ButtonLevelUp.ShowCost(EndLevel > 0 ? CoinHelper.GetShortString(ShopState.LevelUpCost, buffer) : "???????");
    }

    void ShowLevel()
    {
        sequenceLevelUp.KillIfNecessary(autoComplete: false);
        card.doublePipsBar.SetToLevel(this, EndLevel, animate: false);
        UpdateLevelNumberText();
        UpdateRunCoins(animate: false);
    }

    void StampCheck(bool animate)
    {
        var check = ButtonLevelUp.ImageLevelUpButtonCheck;
        sequenceCheckStampDown.KillIfNecessary(autoComplete: true);
        check.Alpha = IsDone ? 1 : 0;
        if (!IsDone || !animate)
            return;
        sequenceCheckStampDown = Animations.SlamDown(check, ButtonLevelUp, startScale: 3, StampTime);
        sequenceCheckStampDown.Insert(StampTime - Animations.SoundAhead, () => this.Town.Audio.PlaySoundEffect(SoundEffect.SlamPositive));
        Motion.Play(sequenceCheckStampDown);
    }

    void Rejoice()
    {
        ThrowStars();
        PlayLevelUpSound();
        shopArtScript?.Hop(50);
        Street.HandleLevelUp(this, indexInLevel);
        BounceLevelNumber();
        if (card.doublePipsBar.SetToLevel(this, EndLevel, animate: true))
            sequenceLevelUp.KillIfNecessary(autoComplete: false);
        else if (!sequenceLevelUp.IsAlive() && !card.doublePipsBar.IsAnimating)
            sequenceLevelUp = Motion.Play(new Sequence().Wait(0.3f).Append(() => UpdateRunCoins(animate: true)));
    }

    /// <summary>Fewer of them when one level follows the other.</summary>
    void ThrowStars()
    {
        for (var i = Math.Max(1, 4 - (ButtonLevelUp.NumFiresSinceDown / 2)); i > 0; i--)
            this.Town.Emitter.StarShopUpgrade(this, ButtonLevelUp);
        levelChip.Index = Children.Count;
    }

    void PlayLevelUpSound()
    {
        var (level, now) = (ShopState.currentLevel, ShopState.Game.ZvTime.NowMs);
        if (level <= 1)
        {
            this.Town.Audio.PlaySoundEffect(SoundEffect.LevelUpShop);
            SetShopActiveState();
        }
        else if (level % ShopState.LevelUpsForMultiplier == 0)
            this.Town.Audio.PlaySoundEffect(SoundEffect.LevelUpShopWithMultiplier);
        else if (lastLevelupSfxMs + MsBetweenLevelUpSounds < now)
        {
            this.Town.Audio.PlaySoundEffect(SoundEffect.LevelUpShop);
            lastLevelupSfxMs = now;
        }
    }

    void BounceLevelNumber()
    {
        UpdateLevelNumberText();
        levelNumber.KillIfNecessary(autoComplete: false);
        levelChip.Scale = System.Numerics.Vector2.One;
        levelNumber = Motion.Play(levelChip.PunchScale(new(0.3f), Beat.One, vibrato: 5, elasticity: 0.4f));
    }

    void UpdateLevelNumberText()
    {
        Span<char> buffer = stackalloc char[32];
        var text = new TextBuffer(buffer);
        text.Add(ShopState.currentLevel);
        text.Add('/');
        text.Add(EndLevel);
        levelChip.textLevelFraction.Show(EndLevel > 0 ? text.Text : []);
    }
}
