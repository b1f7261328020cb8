using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The stage that is being played: its street, its shops and what lies around them.</summary>
public sealed partial class StageScript : Node
{
    public StageScript()
    {
        IsActive = false;
        foreach (var (shop, i) in Shops.Select((shop, i) => (shop, i))) shop.Box = Box.At(new(0.5f, 0), 660, 440, i % 2 == 0 ? -360 : 360, 720 + (444 * i));
        Children = [.. Shops, CoinsHUD, Goals, ButtonUpgrades, ButtonTimeWarps, ButtonBoostSpeed, ButtonBoostCoins, ButtonBoostEnergy, ButtonAdViewer, ButtonBackToMap];
    }

    /// <summary>In the order of the stage. Those that it does not need are not active.</summary>
    public IReadOnlyList<ShopScript> Shops { get; } = [new(), new(), new(), new(), new(), new()];

    public CoinsHUD CoinsHUD { get; } = new() { Box = Box.UpperLeft(44, 44, 600, 146) };

    public StageGoals Goals { get; } = new() { Box = Box.UpperLeft(40, 210, 600, 130) };

    public BouncyButton ButtonUpgrades { get; } = Button(1060, 40);
    public BouncyButton ButtonTimeWarps { get; } = Button(1060, 240);
    public BouncyButton ButtonBoostSpeed { get; } = Button(340, 2000);
    public BouncyButton ButtonBoostCoins { get; } = Button(620, 2000);
    public BouncyButton ButtonBoostEnergy { get; } = Button(900, 2000);
    public BouncyButton ButtonAdViewer { get; } = Button(60, 2000);
    public BouncyButton ButtonBackToMap { get; } = Button(1180, 2000);

    public bool IsAnimating => false;

    /// <summary>The player chooses the shop that gets a boost.</summary>
    public bool IsSelectingBuildingForBoost => false;

    /// <summary>The next level of a shop flies to the goals.</summary>
    public bool AnimateShopIconsToGoals;

    /// <summary>Shows a stage.</summary>
    public void LoadStage(LevelState stage)
    {
        for (var i = 0; i < Shops.Count; i++)
        {
            Shops[i].IsActive = i < stage.NumShops;
            if (Shops[i].IsActive) Shops[i].SetUp(stage.shopStates[i]);
        }
    }

    /// <summary>A stage that has ended tells how.</summary>
    protected override void LateFrame(float seconds)
    {
        if (this.Town.Game.Outside.levelInFocus is { HasEnded: true } stage && !this.Town.GUI.HasOpenDialogs && !this.Town.Tutorials.IsInTutorialMode)
            this.Town.GUI.Dialog<LevelStartDialogScript>().ActivateFinishDialog(stage);
    }

    /// <summary>A dialog or a lesson holds the stage.</summary>
    public void Pause() => this.Town.Game.Outside.isStagePaused = true;

    public void Unpause() => this.Town.Game.Outside.isStagePaused = false;

    /// <summary>Brings a shop into view. Returns the seconds that it takes; 0 when it can be seen already.</summary>
    public float ScrollToShop(int index) => 0;

    /// <summary>Upgrades were claimed: the numbers of the shops that profit jump.</summary>
    public void ShowImprovements(IReadOnlyList<Improvement> claimed) { }

    /// <summary>Starts the stage on the screen, with a flourish.</summary>
    public void AnimateStartStage() => this.Town.Game.Outside.levelInFocus?.StartLevel();

    static BouncyButton Button(float x, float y) => new(new ButtonFace(Ramp.Sky)) { Box = Box.UpperLeft(x, y, 220, 160) };
}
