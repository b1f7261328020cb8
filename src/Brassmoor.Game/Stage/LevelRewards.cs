using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>What a stage gives, on rays: the way on, and what lies at its end.</summary>
sealed class LevelRewards : Glory
{
    readonly PanelThingFoundScript[] thingsFound = [new(), new(), new()];

    public LevelRewards() : base(Ramp.Gold)
    {
        Box = Box.Row(392);
        Children = [new Label(Type.Label) { Text = "Rewards:", LetterSize = 62, Box = Box.Row(84, 12) }, .. thingsFound];
    }

    public IReadOnlyList<ResultMark> Marks => [.. thingsFound.Where(thing => thing.IsActive).Select(thing => thing.Mark)];

    /// <param name="isWon">What it unlocks lies open.</param>
    public void Show(LevelState stage, bool isWon)
    {
        var rewards = (stage.CompletionRewards ?? []).Where(reward => reward.IsStillRelevant).ToList();
        var count = 0;
        if (Unlocks(stage))
            thingsFound[count++].Show(stage, isWon);
        // The stage gives everything, even what finds no room here.
        foreach (var reward in rewards.Take(thingsFound.Length - count))
            thingsFound[count++].Show(reward);
        for (var i = 0; i < thingsFound.Length; i++)
            thingsFound[i].Place(i, count);
        IsActive = count > 0;
    }

    static bool Unlocks(LevelState stage) => !stage.IsEndless && (!stage.IsLastStageInArea || stage.NextStage is { area.IsLocked: true });
}
