using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The time that is left of a timed stage, below its dot.</summary>
sealed class TimeLabel : Node
{
    readonly Label text = new(Type.Label) { HasEvenDigits = true, Wraps = false };

    public TimeLabel()
    {
        Box = Box.Centre(230, 74, 0, -166);
        Children = [new Tile(Ramp.Berry, 37), text];
    }

    public LevelState? Stage { private get; set; }

    protected override void LateFrame(float seconds)
    {
        Span<char> buffer = stackalloc char[32];
        var isRunning = Stage is { IsTimed: true, Status: StageStatus.Playing or StageStatus.Expired };
        if (Pose.IsHidden == isRunning)
            Pose.IsHidden = !isRunning;
        if (isRunning)
            text.Show(ClockFormatter.FormatLevelTimer(Stage!, buffer));
    }
}
