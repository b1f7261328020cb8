using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>
/// Greets the player who was away: what his shops have earned meanwhile is paid when he closes it. An advert doubles it.
/// </summary>
public sealed class WelcomeBackDialogScript : BaseDialogScript
{
    readonly Label textAreaName, textTime, textGold;
    readonly Node energy;
    readonly Label textEnergy;
    readonly GoldBag goldBag, goldBag2;
    readonly Glory panelDouble;
    readonly Label textDoubleIt;
    readonly ZvButtonRect buttonContinue;
    LevelState? levelState;
    bool isDoubled;

    public WelcomeBackDialogScript()
    {
        Content =
        [
            new Ribbon("Welcome Back To:") { Box = Box.Centre(880, 158) },
            textAreaName = new(Type.Name) { LetterSize = 112, Wraps = false },
            textTime = new(Type.Body) { Wraps = false },
            new RowTile
            {
                Box = Box.Row(390),
                Children =
                [
                    goldBag2 = new() { Box = Box.Centre(300, 300, -270, 10) },
                    goldBag = new() { Box = Box.Centre(330, 330, -340, 0) },
                    new Label(Type.Body) { Text = "Your shops\nhere made:", Box = Box.Centre(620, 160, 190, 86) },
                    textGold = new(Type.Counter) { LetterSize = 120, LetterColour = Ink.Coins, Wraps = false, Box = Box.Centre(620, 150, 190, -50) },
                    energy = new Node
                    {
                        Box = Box.Centre(400, 70, 190, -142),
                        Children = [new Image(SpriteManager.energy) { KeepsAspect = true, Box = Box.At(new(0, 0.5f), 76, 76, 120) },
                            textEnergy = new(Type.Name) { LetterSize = 58, LetterColour = Ink.Soft, Align = Align.Left, Wraps = false,
                            Box = Box.Inset(168, 0, 0, 0) }],
                    },
                ],
            },
            panelDouble = new Glory(Ramp.Gold)
            {
                Box = Box.Row(430),
                Children =
                [
                    textDoubleIt = new(Type.Title) { Box = Box.Row(120, 36) },
                    ButtonDouble = new GreenButton("Watch Video", ClickWatchVideo) { Box = Box.Centre(800, 214, 0, -64) },
                    new Burst("x2") { Box = Box.Centre(184, 184, 392, 74) },
                ],
            },
            buttonContinue = new RedButton("Skip", Close) { Box = Box.Centre(560, 176) },
        ];
        var head = SpriteManager.robotHead.Picture;
        Insert(0, new Image(head) { Box = Box.At(new(0.5f, 1), head.Width * 0.84f, head.Height * 0.84f, 0, 160) });
    }

    public GreenButton ButtonDouble { get; }

    /// <summary>What has waited for him.</summary>
    public double CoinsToDouble { get; private set; }

    /// <summary>Opens it for the stage to which the player comes back. While it is open nothing happens.</summary>
    public void ActivateDialog(LevelState stage)
    {
        if (IsOpen)
            return;
        foreach (var dialog in this.Town.GUI.ActiveDialogs.Where(IsInTheWay).ToList())
            this.Town.GUI.DisableDialog(dialog);
        (levelState, isDoubled) = (stage, false);
        this.Town.Ads.ResetState();
        (textAreaName.Text, goldBag.Area, goldBag2.Area) = (new(() => stage.area.Name), stage.area, stage.area);
        panelDouble.IsActive = this.Town.Ads.IsPlacementAvailable;
        Refresh();
        base.ActivateDialog();
    }

    /// <summary>Who comes back has forgotten for which boost he had come.</summary>
    static bool IsInTheWay(BaseDialogScript dialog) =>
        dialog is ShopBoostsDialogScript or TimeWarpsDialogScript or FreeBoostsDialogScript or BoostUseErrorDialogScript;

    /// <summary>Counts again, after the game was put away with the dialog open.</summary>
    public void Refresh()
    {
        if (isDoubled || this.Town.Ads.State is AdState.Loading or AdState.Showing || levelState is not { area: var area })
            return;
        CoinsToDouble = area.CoinsInWaiting;
        var time = ClockFormatter.FormatMsDaysHourMinuteSecond(area.SecondsSinceLastVisit * 1000, includeTenthsOfASecond: false, roundUp: true,
            maxGroupsOutput: 3);
        textTime.Text = new(() => $"{Loc.S("You were away for:")} {RichText.Speed(time)}");
        ShowEnergy(area.MsUntilShopsFellAsleep);
        ShowGold();
    }

    /// <summary>The shops may have run out of energy long before he came back: the pay is for so much work.</summary>
    void ShowEnergy(long ms)
    {
        energy.IsActive = ms > 0;
        if (energy.IsActive)
            textEnergy.Text =
            new(() => ClockFormatter.FormatMsDaysHourMinuteSecond(ms, includeTenthsOfASecond: false, roundUp: true, maxGroupsOutput: 2));
    }

    /// <summary>Pays what has waited, and once more when it was doubled.</summary>
    public override void Close()
    {
        if (State != BaseDialogAnimationState.Up || levelState is not { area: var area })
            return;
        levelState = null;
        if (isDoubled)
        {
            this.Town.Stage.CreateGoldFlyouts(20, goldBag.WorldPoint(new(0.5f)), 1, CoinsToDouble, SoundEffect.Coins4);
            area.AddCoins(CoinsToDouble, inFocus: true);
        }
        area.ReleaseCoinsInWaiting();
        base.Close();
    }

    protected internal override void DoneAnimatingOut() => this.Town.Ads.ResetState();

    /// <summary>It must be answered.</summary>
    protected internal override void HandleAndroidBackButton() { }

    protected override void LateFrame(float seconds)
    {
        var state = this.Town.Ads.State;
        if (levelState is not { } stage || state is AdState.Loading or AdState.Showing)
            return;
        if (!isDoubled && state == AdState.Completed)
            Double(stage);
        if (!stage.HasTimeRemaining)
            Close();
        else if (!isDoubled)
            Offer(this.Town.Ads.IsPlacementAvailable);
    }

    /// <summary>An advert may come when the dialog is already there.</summary>
    void Offer(bool isAvailable)
    {
        if (isAvailable && !panelDouble.IsActive)
        {
            panelDouble.IsActive = true;
            HandleDialogSizeChange();
            ShowGold();
        }
        (buttonContinue.IsInteractable, ButtonDouble.IsInteractable) = (true, isAvailable);
        ButtonDouble.Caption.Text = isAvailable ? "Watch Video" : "Unavailable";
    }

    void ClickWatchVideo()
    {
        if (isDoubled)
            Close();
        else
            ButtonDouble.IsInteractable = buttonContinue.IsInteractable = !this.Town.Ads.ShowAd(AdPlacement.WelcomeBack);
    }

    void Double(LevelState stage)
    {
        isDoubled = true;
        stage.numWelcomeBackAdsWatched++;
        this.Town.Ads.ResetState();
        ShowGold();
    }

    void ShowGold()
    {
        textGold.Text = new(() => isDoubled
            ? $"{CoinHelper.GetLongString(CoinHelper.SafeAdd(CoinsToDouble, CoinsToDouble))} (x2)"
            : CoinHelper.GetLongString(CoinsToDouble));
        textDoubleIt.Text = isDoubled ? "Doubled!" : "Double it!";
        if (isDoubled)
            ButtonDouble.Caption.Text = new("Collect %1x", 2);
        (ButtonDouble.IsInteractable, buttonContinue.IsInteractable) = (true, !isDoubled);
        goldBag2.IsActive = isDoubled;
        (buttonContinue.Ramp, buttonContinue.Caption.Text) = panelDouble.IsActive ? (Ramp.Tomato, "Skip") : (Ramp.Leaf, "Collect");
    }
}
