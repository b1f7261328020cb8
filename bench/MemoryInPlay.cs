using System.Diagnostics;
using Brassmoor.Engine;

namespace Brassmoor.Bench;

/// <summary>What the program holds, drawn by the processor.</summary>
sealed class MemoryInPlay() : Tour(140)
{
    protected override double Take() => Play(game => game.WorkingSet64);
}

/// <summary>
/// What it holds with OpenGL, the pictures included, which a graphics card would take from it. The driver's code is left out: each
/// machine has its own, and the one without a card has the largest.
/// </summary>
sealed class MemoryWithOpenGl() : Tour(150)
{
    protected override double Take()
    {
        using var desktop = new HiddenDesktop();
        return Play(OwnBytes, desktop, Drawing.OpenGl);
    }

    static long OwnBytes(Process game)
    {
        var line = File.ReadLines($"/proc/{game.Id}/status").First(line => line.StartsWith("RssAnon:", StringComparison.Ordinal));
        return long.Parse(line.AsSpan()["RssAnon:".Length..^"kB".Length]) * 1024;
    }
}

/// <summary>What is held after somebody who owns everything has tapped all over it for two and a half minutes.</summary>
abstract class Tour(double bound) : Measure("MB", bound)
{
    const int Seconds = 150, Rest = 10;

    protected static double Play(Func<Process, long> bytes, HiddenDesktop? desktop = null, Drawing drawing = Drawing.Processor)
    {
        var chance = new Random(1);
        var held = 0L;
        PackedGame.Play(Seconds + Rest, Enumerable.Range(5, Seconds - 5).Select(second => $"{second}:{chance.Next(20, 520)},{chance.Next(20, 940)}"),
            Look, desktop, drawing);
        return held / 1e6;

        void Look(Process game, double seconds)
        {
            if (seconds < Seconds + Rest / 2)
                held = bytes(game);
        }
    }
}
