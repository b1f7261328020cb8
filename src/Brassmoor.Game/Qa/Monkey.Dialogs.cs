namespace Brassmoor.Game;

public sealed partial class Monkey
{
    void LookAt(BaseDialogScript dialog)
    {
        if (dialog.State != BaseDialogAnimationState.Up) return;
        switch (dialog)
        {
            case ClaimDialogScript:
                TapAnywhere();
                break;
            case UpgradesDialogScript upgrades:
                if (!upgrades.IsAnimating) Decide(dialog, () => ConsiderUpgrades(upgrades));
                break;
            default:
                Decide(dialog, () => ConsiderAnswers(dialog));
                break;
        }
    }

    void ConsiderAnswers(BaseDialogScript dialog)
    {
        var (yes, no, close) = (Button<GreenButton>(dialog), Button<RedButton>(dialog), Button<CloseButton>(dialog));
        switch (dialog)
        {
            case LevelStartDialogScript:
                Consider(MonkeyAction.Continue, 85, 1, yes);
                Consider(MonkeyAction.Close, 15, 0, close);
                break;
            case StartBusinessDuelDialogScript:
                Consider(MonkeyAction.Continue, 80, 1, yes);
                Consider(MonkeyAction.Close, 20, 0, no);
                break;
            case ReplayAreaDialogScript:
                Consider(MonkeyAction.Continue, 2, 0, yes);
                Consider(MonkeyAction.Forfeit, 1, 0, no);
                Consider(MonkeyAction.Close, yes == null ? 10 : 1, 1, close);
                break;
            case GenericDialogScript { Question: { } question }:
                var (yesWeight, noWeight) = question == GenericDialogYesNoType.ForfeitTimedStage ? (80, 20) : question == ReplayAreaDialogScript.AreYouSureYouWantToAbandonAReplay ? (10, 90) : (0, 1);
                Consider(MonkeyAction.Yes, yesWeight, 0, yes);
                Consider(MonkeyAction.No, noWeight, 1, no);
                break;
            case PleaseWaitDialogScript or TragicErrorDialogScript:
                break;
            default:
                Consider(MonkeyAction.Close, 1, 1, close ?? (BouncyButton?)yes ?? no);
                break;
        }
    }

    void ConsiderUpgrades(UpgradesDialogScript dialog)
    {
        var next = Outside.areaInFocus!.claimables.Find(claimable => claimable.IsClaimable);
        if (next != null) Consider(MonkeyAction.MANUAL_ClaimUpgrade, 95, 1, () => !next.IsClaimable || (dialog.ButtonOf(next) is { } button && Tap(button)));
        Consider(MonkeyAction.Close, 5, next == null ? 1 : 0, Button<CloseButton>(dialog));
    }
}
