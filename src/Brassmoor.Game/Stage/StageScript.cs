using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The stage that is being played: its street with up to six shops, and around it what the player owns and can do.</summary>
public sealed partial class StageScript : Node, IStreet
{
    readonly ScrollView scrollRect;
    readonly StageCountry country = new();
    readonly SideViews sides = new();
    readonly AnimZudozScript animZudoz = new();
    readonly Node scrollRectContent, street, transformHUD;
    readonly ShopScript[] shops = [new(), new(), new(), new(), new(), new()];
    readonly Label textAchievements = new(Type.Name) { LetterSize = 52, Wraps = false, Box = Box.Inset(90, 6, 14, 16) };
    readonly Node achievementStar;
    readonly Label textReplays = new(Type.Button) { LetterSize = 52, Wraps = false, Box = Box.Inset(120, 4, 24, 20) };

    public StageScript()
    {
        IsActive = false;
        scrollRectContent = new()
        {
            Box = new() { AnchorMin = new(0.5f, 0), AnchorMax = new(0.5f, 0), Pivot = new(0.5f, 0) },
            Children =
            [
                country,
                street = new()
                {
                    Box = Box.At(new(0.5f, 0), Screen.CanvasWidth, 0, 0, 0),
                    Children = shops.Reverse().ToArray(), // who stands further down lies in front
                },
            ],
        };
        Children =
        [
            scrollRect = new(scrollRectContent) { Box = Box.Wide },
            sides,
            Tray,
            limelight,
            transformHUD = new()
            {
                Children = [Goals, ButtonTimeWarps, ButtonReplays, ButtonTimedStageExtensions, achievementStar = Achievements(), CoinsHUD, ButtonUpgrades],
            },
            choiceShade, BoostChoice,
            celebration,
            PouringCoins,
            textLevelStartText, textLevelEndText,
            animZudoz, // in a low window he stands before the sign
        ];
        ButtonReplays.Graphic.Add(new Image(SpriteManager.arrowBack) { Box = Box.At(new(0, 0.5f), 110, 110, 60, 6) });
        ButtonReplays.Graphic.Add(textReplays);
        ButtonBoostCancel.OnClick = () => EnterLevelPlayingMode(AnimationTimeModeTransition);
        ButtonTimeWarps.OnClick = () => this.Town.GUI.Dialog<TimeWarpsDialogScript>().ActivateDialog(ButtonTimeWarps);
        Tray.ButtonBoostSpeed.OnClick = () => this.Town.GUI.Dialog<SpeedBoostDialogScript>().ActivateDialog(Tray.ButtonBoostSpeed);
        Tray.ButtonBoostCoins.OnClick = () => this.Town.GUI.Dialog<GoldBoostDialogScript>().ActivateDialog(Tray.ButtonBoostCoins);
        Tray.ButtonBoostEnergy.OnClick = () => this.Town.GUI.Dialog<EnergyBoostDialogScript>().ActivateDialog(Tray.ButtonBoostEnergy);
        ButtonTimedStageExtensions.OnClick = () => this.Town.GUI.Dialog<ExtraTimeDialogScript>().ActivateDialog(ButtonTimedStageExtensions);
        ButtonUpgrades.OnClick = () => this.Town.GUI.Dialog<UpgradesDialogScript>().ActivateDialog(animate: true);
        Tray.ButtonBackToMap.OnClick = () => this.Town.SwitchFocusToWorld(this.Town.Game.Outside.levelInFocus!.world);
    }

    /// <summary>In the order of the stage. Those that it does not need are not active.</summary>
    public IReadOnlyList<ShopScript> Shops => shops;

    public CoinsHUD CoinsHUD { get; } = new() { Box = Box.UpperLeft(44, 42, 596, 146) };

    public StageGoals Goals { get; } = new();

    public StageButtonUpgrades ButtonUpgrades { get; } = new();

    public StageButtonExtraTime ButtonTimedStageExtensions { get; } = new();

    public ZvButtonRect ButtonTimeWarps { get; } = new(Ramp.Grape, "Coin\nWarps") { Icon = SpriteManager.timeWarps[1], Box = Box.UpperLeft(96, 404, 410, 150) };

    public ZvButtonRect ButtonReplays { get; } = new(Ramp.Sky) { Box = Box.UpperLeft(96, 586, 410, 122) };

    public BoostChoicePanel BoostChoice { get; } = new();

    /// <summary>Puts the boost back that the player has in his hand.</summary>
    public RedButton ButtonBoostCancel => BoostChoice.ButtonCancel;

    public StageTray Tray { get; } = new();

    Node Achievements() => new()
    {
        Box = Box.UpperLeft(44, 404, 246, 92),
        Children = [new Tile(radius: 42), new Image(SpriteManager.achievement) { Box = Box.At(new(0, 0.5f), 84, 84, 50, 4) }, textAchievements],
    };

    /// <summary>The next level of a shop flies to the goals.</summary>
    public bool AnimateShopIconsToGoals;

    /// <summary>Something plays here for which others wait.</summary>
    public bool IsAnimating =>
        sequenceModeTransition.IsAlive() || sequenceLevelStatusTransition.IsAlive() || sequenceLevelScroll.IsAlive()
            || (Screen!.Time < paymentLands && !IsTimeWarping);

    LevelState? InFocus => this.Town.Game.Outside.levelInFocus;

    /// <summary>The shops that the stage has.</summary>
    ReadOnlySpan<ShopScript> Street => shops.AsSpan(0, loadedLevel?.NumShops ?? 0);
}
