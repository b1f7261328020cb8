using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The player's language, how loud the game is, and the way out of a live event's run.</summary>
sealed class SettingsOptionsDialogScript : Node
{
    public const float RowHeight = 206, RowPitch = 228;

    readonly Label textLanguage = new(Type.Name) { Align = Align.Left, Box = Box.UpperLeft(214, 24, 440, 150) };
    readonly BlueButton buttonLanguage;
    readonly VolumeRow music, sfx;
    readonly RowTile rowAbandon;
    readonly Image imageEvent = new() { KeepsAspect = true, Box = Box.UpperLeft(36, 30, 146, 146) };
    readonly Label textEvent = new(Type.Name) { Align = Align.Left, Box = Box.UpperLeft(214, 20, 440, 160) };
    readonly RedButton buttonAbandon;
    string shownLanguage = "";

    public SettingsOptionsDialogScript()
    {
        Children =
        [
            new RowTile
            {
                Box = Box.Row(RowHeight),
                Children =
                [
                    new Image(SpriteManager.globe) { Box = Box.UpperLeft(36, 30, 146, 146) },
                    textLanguage,
                    buttonLanguage = new("Change", ClickButtonLanguage) { Box = Box.At(new(1, 0.5f), 360, 142, -214) },
                ],
            },
            music = new(SpriteManager.music, "Music", UpdateMusicSlider) { Box = Box.Row(RowHeight, RowPitch) },
            sfx = new(SpriteManager.loudspeaker, "SFX", UpdateSFXSlider) { Box = Box.Row(RowHeight, 2 * RowPitch) },
            rowAbandon = new()
            {
                Box = Box.Row(RowHeight, 3 * RowPitch),
                Children = [imageEvent, textEvent, buttonAbandon = new("Abandon Run", ClickButtonAbandonRun) { Box = Box.At(new(1, 0.5f), 360, 142, -214) }],
            },
        ];
    }

    /// <summary>Takes over where the player is. Only there he can give up a run.</summary>
    public void RefreshUI()
    {
        var window = this.Town.Game.Outside.worldInFocus is EventWorld { FeatureWindow: { AreRunsTimed: true } here } ? here : null;
        rowAbandon.IsActive = window != null;
        Box = Box.Row(((window == null ? 3 : 4) * RowPitch) - 22);
        if (window == null)
            return;
        imageEvent.Picture = window.IconPicture;
        textEvent.Text = new(() => $"{Loc.S("Live Event:")}\n{window.Name}");
    }

    protected override void Enabled()
    {
        var player = this.Town.Game.Player;
        music.Open(player.musicVolume);
        sfx.Open(player.sfxVolume);
    }

    protected override void LateFrame(float seconds)
    {
        buttonAbandon.IsInteractable = this.Town.Game.Outside.worldInFocus is EventWorld { FeatureWindow: { IsJoinedToEvent: true, MsRemaining: > 0 } };
        if (shownLanguage == Loc.CurrentLanguageName)
            return;
        shownLanguage = Loc.CurrentLanguageName;
        textLanguage.Text = new("Language: %1", RichText.Gems(shownLanguage));
    }

    void ClickButtonAbandonRun() => this.Town.GUI.ActivateYesNoDialog(GenericDialogYesNoType.AreYouSureYouWantToAbandonADownloadableDideda);

    void ClickButtonLanguage() => this.Town.GUI.Dialog<LanguageDialogScript>().ActivateDialog(buttonLanguage);

    void UpdateMusicSlider(float volume)
    {
        this.Town.Game.Player.musicVolume = volume;
        this.Town.Audio.SetMusicVolume();
    }

    void UpdateSFXSlider(float volume)
    {
        this.Town.Game.Player.sfxVolume = volume;
        this.Town.Audio.SetSFXVolume();
    }
}
