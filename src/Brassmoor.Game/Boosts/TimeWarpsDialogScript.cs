using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The coins of hours or days, at once. The player sees what each warp would bring, takes one, and uses it.</summary>
public sealed class TimeWarpsDialogScript : BaseDialogScript
{
    readonly PanelTimeWarpButtonScript[] panels;
    readonly ConfirmChoice confirm;
    readonly CloseButton buttonClose;
    bool isFree;
    long shownSecond;

    public TimeWarpsDialogScript()
    {
        IsForgottenWhileAway = true;
        panels = [.. new[] { BoostType.TimeWarp1, BoostType.TimeWarp2,
            BoostType.TimeWarp3 }.Select(type => new PanelTimeWarpButtonScript(type, () => SelectBoost(type)))];
        Content =
        [
            new Ribbon("Coin Warps"),
            new GemsOnDialog(),
            new Row(726, gap: 24) { Children = panels },
            new Node { Box = Box.Row(0) },
            confirm = new("Use", ClickButtonTimeWarp),
            buttonClose = new CloseButton(CloseButtonClick),
        ];
    }

    public GreenButton ButtonConfirm => confirm.Button;

    public IReadOnlyList<PanelTimeWarpButtonScript> Panels => panels;

    /// <summary>The warp that the player has taken; null before he has.</summary>
    public BoostType? SelectedBoost { get; private set; }

    /// <summary>The first warp is a gift of the lesson that explains them, also for a player who is faster than its finger.</summary>
    bool FreeTimeWarp => Giver != null;

    FlowTask? Giver => this.Town.Game.TutorialManager.ActiveTutorials.FirstOrDefault(lesson => (lesson.Kind, lesson.Game.Outside) switch
    {
        (FlowTaskKind.Tutorial_Stage3, { worldInFocus: TutorialWorld, stageIdInFocus: 3 }) => true,
        (FlowTaskKind.Stage4_UseATimeWarp or FlowTaskKind.Replay_Stage4_TimeWarpsTutorial, { worldInFocus: World1, stageIdInFocus: 4 }) =>
            lesson.tutorialStep == 0,
        _ => false,
    });

    public override void ActivateDialog(Node? pivotPoint = null)
    {
        isFree = FreeTimeWarp;
        buttonClose.IsActive = !isFree;
        SelectBoost(isFree ? BoostType.TimeWarp1 : null);
        base.ActivateDialog(pivotPoint);
    }

    public void SelectBoost(BoostType? boost)
    {
        SelectedBoost = boost;
        foreach (var panel in panels)
            panel.IsChosen = panel.BoostType == boost;
        RefreshUI();
    }

    /// <summary>What a warp would bring changes while one looks, if only once in a while.</summary>
    protected override void LateFrame(float seconds)
    {
        if ((long)Screen!.Time != shownSecond && State == BaseDialogAnimationState.Up)
            RefreshUI();
    }

    void RefreshUI()
    {
        shownSecond = (long)Screen!.Time;
        var game = this.Town.Game;
        foreach (var panel in panels)
            panel.UpdateUI(game, isFree);
        confirm.HasChoice = SelectedBoost != null;
        ButtonConfirm.Caption.Text = isFree || SelectedBoost is not { } boost || game.Inventory.BoostCount(boost) > 0 ? "Use" : "Buy";
    }

    public void ClickButtonTimeWarp()
    {
        if (SelectedBoost is not { } boost || State != BaseDialogAnimationState.Up)
            return;
        if (!isFree && !this.Town.GUI.CanPayFor(boost))
            return;
        this.Town.GUI.Dialog<AnimTimeWarpUseDialogScript>().ActivateAnimation(panels.First(panel => panel.BoostType == boost).ImageBoost, boost, isFree);
        if (isFree)
            EndGift();
        Close();
    }

    /// <summary>There is one for each lesson. Whoever has found it by himself needs no finger that points at it.</summary>
    void EndGift()
    {
        if (Giver is { Kind: not FlowTaskKind.Tutorial_Stage3 } lesson
            && lesson != this.Town.Game.TutorialManager.UnderwayTutorial)
            lesson.IncrementTutorialStep();
    }
}
