using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>Somebody looks over the upper edge of the dialog: the robot, or whoever races the player.</summary>
sealed class OnLooker : Node
{
    /// <summary>How much of him is seen above the edge.</summary>
    public const float Head = 400;

    readonly Image robot = new(SpriteManager.robotHead.Picture), rival = new();

    public OnLooker()
    {
        Box = Box.At(new(0.5f, 1), 640, 400, 0, 150);
        Children = [robot, rival];
        robot.Box = Box.Centre(560, 560 * SpriteManager.robotHead.Picture.Height / SpriteManager.robotHead.Picture.Width);
        rival.Box = Box.Centre(400, 400, 0, 92);
    }

    public void Show(LevelState stage)
    {
        rival.Picture = stage.IsTimed ? stage.RivalOnMedal() ?? stage.Rival : null;
        robot.IsActive = rival.Picture == null;
    }

    /// <summary>The race is over, and his face tells for whom.</summary>
    public void HearResult(LevelState stage, bool isBeaten) =>
        rival.Picture = stage.RivalOnMedal(isBeaten ? Pictures.BeatenEnding : Pictures.ProudEnding) ?? rival.Picture;

    /// <summary>Rises and sinks a little, as one does who stands on tiptoe.</summary>
    protected override void LateFrame(float seconds) => Position.Y = 150 + (14 * MathF.Sin((float)Screen!.Time * 2));
}
