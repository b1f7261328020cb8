using System.Diagnostics;

namespace Brassmoor.Bench;

/// <summary>From starting the program until it has drawn its first picture and ended.</summary>
sealed class FirstFrame() : Measure("ms", 450)
{
    protected override double Take() => Enumerable.Range(0, 5).Min(_ =>
    {
        var start = Stopwatch.GetTimestamp();
        var program = Path.Combine(AppContext.BaseDirectory, "Brassmoor.dll");
        using var game = Process.Start("dotnet", ["exec", program, "--offscreen", "--seconds", "0"]);
        game.WaitForExit();
        if (game.ExitCode != 0) throw new InvalidOperationException("The game reported something");
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    });
}
