using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>One thing that a stage gives: its picture, its name, and the mark of having it.</summary>
sealed class PanelThingFoundScript : Node
{
    readonly Image picture = new() { KeepsAspect = true, Box = Box.At(new(0.5f, 1), 190, 190, 0, -96) };
    readonly Label number = new(Type.Button) { Wraps = false, Box = Box.At(new(0.5f, 1), 110, 90, 0, -96) };
    readonly Label textName = new(Type.Label) { LetterSize = 52, Box = Box.Inset(0, 192, 0, 6) };

    public PanelThingFoundScript() => Children = [picture, number, textName, Mark];

    public ResultMark Mark { get; } = new() { Box = Box.At(new(0.5f, 1), 132, 132, 92, -136) };

    /// <summary>The next stage, area or world.</summary>
    public void Show(LevelState stage, bool isWon)
    {
        var next = stage.NextStage;
        var state = next == null ? "complete_crown" : StageDotArt.StateOf(next);
        picture.Picture = StageDotArt.Find(stage.world, isWon ? state.Replace("locked", "current") : state);
        SetSize(290);
        number.Plain = $"{next?.StageNumber}";
        textName.Text = NameOf(stage, next, isWon);
        Mark.Reset(isSettled: next is { IsUnlocked: true });
    }

    public void Show(Reward reward)
    {
        picture.Picture = Pictures.Large(RewardPictures.Of(reward));
        SetSize(200);
        number.Plain = "";
        textName.Text = new(() => reward.StageCompletionRewardText);
        Mark.Reset();
    }

    /// <summary>A dot's picture has wide margins.</summary>
    void SetSize(float side) => picture.Box.SizeDelta = new(side);

    /// <summary>Takes its share of the width.</summary>
    public void Place(int index, int count)
    {
        IsActive = index < count;
        if (IsActive)
            Box = Box.Inset(14, 92, 14, 20) with { AnchorMin = new((float)index / count, 0), AnchorMax = new((index + 1f) / count, 1) };
    }

    static LocText NameOf(LevelState stage, LevelState? next, bool isWon)
    {
        if (stage.IsLastStageInWorld)
            return NameOfWorld(next, isWon);
        return stage.IsLastStageInArea
            ? new("Unlock <color=!highlight>Dideda %1</color>", stage.area.NextArea!.AreaIdString)
            : new("Unlock %1", new LocArg(() => next!.StageName));
    }

    /// <summary>Before it is reached, the next world is a secret; the prologue makes none of it.</summary>
    static LocText NameOfWorld(LevelState? next, bool isWon) =>
        next?.Game.WorldManager.World1.UsesPrologue == true ? new LocText("Unlock %1", RichText.Legendary(next.world.WorldName))
        : isWon && next != null ? new LocText("Unlock <color=!legendary>World %1</color>", next.world.Id)
        : "Unlock <color=!legendary>???????</color>";
}
