using Brassmoor.Preview;
using SkiaSharp;

namespace Brassmoor.Bench;

/// <summary>The bytes that a frame of the open laboratory allocates while the player does nothing.</summary>
sealed class LabFrameBytes() : Measure("bytes", 0)
{
    protected override double Take()
    {
        var screen = new Engine.Screen(fault => throw fault);
        using var surface = SKSurface.Create(new SKImageInfo(540, 960));
        screen.Root.Add(Pages.All["lab"]());
        for (var i = 0; i < 120; i++)
            Step();
        return LeastBytes(Step);

        void Step()
        {
            screen.Frame(1 / 60f);
            screen.Draw(surface.Canvas);
        }
    }
}
