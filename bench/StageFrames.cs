using Brassmoor.Engine;
using Brassmoor.Game;
using Brassmoor.Preview;
using SkiaSharp;

namespace Brassmoor.Bench;

/// <summary>A stage with six running shops: what a frame takes when Skia draws nothing.</summary>
sealed class StageFrame() : Measure("ms", 1.5)
{
    protected override double Take()
    {
        using var stage = new RunningStage();
        using var nothing = new SKNoDrawCanvas(540, 960);
        return Milliseconds(() => stage.Step(nothing));
    }
}

/// <summary>
/// What a frame of it allocates in which the shops only work. One that is paid sends something flying, and for letters that
/// change SkiaSharp needs wrappers.
/// </summary>
sealed class StageFrameBytes() : Measure("bytes", 0)
{
    protected override double Take()
    {
        using var stage = new RunningStage();
        return Enumerable.Range(0, 200).Min(_ => Bytes(stage.Live, calls: 1));
    }
}

sealed class RunningStage : IDisposable
{
    readonly Screen screen = new(fault => throw fault);
    readonly SKSurface surface = SKSurface.Create(new SKImageInfo(540, 960));

    public RunningStage()
    {
        screen.Root.Add(Pages.All["stage, six shops"]());
        for (var i = 0; i < 120; i++)
            Step(surface.Canvas);
    }

    public void Live() => screen.Frame(1 / 60f);

    public void Step(SKCanvas canvas)
    {
        Live();
        screen.Draw(canvas);
    }

    public void Dispose() => surface.Dispose();
}
