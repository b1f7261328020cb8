using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The dot of a stage on the map: a counter of a board game that tells how far the player is.</summary>
public sealed class MapLevelBlobScript : Node, IPressable
{
    /// <summary>How far anything of it reaches from its middle.</summary>
    const float Extent = 330;

    readonly Image imageLevelDot = new() { Box = Box.Centre(300, 300) };
    readonly Label levelNameText = new(Type.Button) { Box = Box.Centre(150, 110), Wraps = false };

    public MapLevelBlobScript()
    {
        Touchable = true;
        Children = [imageLevelDot, levelNameText];
    }

    public LevelState? Stage { get; set; }

    /// <summary>Takes over how the stage stands.</summary>
    public void UpdateUI()
    {
        if (Stage is not { } stage) return;
        var dot = StageDotArt.For(stage);
        (imageLevelDot.Picture, imageLevelDot.Box) = (dot, Box.Centre(dot.Width, dot.Height));
        levelNameText.Plain = stage.HasCustomName ? stage.StageName : $"{(stage.IsEndless ? stage.area.LastStage : stage).StageNumber}";
    }

    public void Show(float bottom, float top)
    {
        var isSeen = Position.Y - Extent < top && Position.Y + Extent > bottom;
        if (isSeen != IsActive) IsActive = isSeen;
    }

    void IPressable.Click(Pointer pointer)
    {
        if (Stage is { } stage && stage == stage.area.currentStage) this.Town.SwitchFocusToLevel(stage);
    }
}
