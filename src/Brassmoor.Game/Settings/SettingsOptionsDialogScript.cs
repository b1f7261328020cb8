using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The player's language and how loud the game is.</summary>
sealed class SettingsOptionsDialogScript : Node
{
    public const float RowHeight = 206, RowPitch = 228;

    readonly Label textLanguage = new(Type.Name) { Align = Align.Left, Box = Box.UpperLeft(214, 24, 440, 150) };
    readonly BlueButton buttonLanguage;
    readonly VolumeRow music, sfx;
    string shownLanguage = "";

    public SettingsOptionsDialogScript()
    {
        Box = Box.Row((3 * RowPitch) - 22);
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
        ];
    }

    protected override void Enabled()
    {
        var player = this.Town.Game.Player;
        music.Open(player.musicVolume);
        sfx.Open(player.sfxVolume);
    }

    protected override void LateFrame(float seconds)
    {
        if (shownLanguage == Loc.CurrentLanguageName)
            return;
        shownLanguage = Loc.CurrentLanguageName;
        textLanguage.Text = new("Language: %1", RichText.Gems(shownLanguage));
    }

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
