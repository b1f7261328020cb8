using Brassmoor.Engine;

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

    /// <summary>Whoever stands there in the robot's place.</summary>
    public Picture? Rival
    {
        get => rival.Picture;
        set
        {
            rival.Picture = value;
            robot.IsActive = value == null;
        }
    }

    /// <summary>Rises and sinks a little, as one does who stands on tiptoe.</summary>
    protected override void LateFrame(float seconds) => Position.Y = 150 + (14 * Screen!.Now.Swing(2));
}
