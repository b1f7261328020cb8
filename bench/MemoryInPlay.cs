using System.Diagnostics;
using Brassmoor.Model;

namespace Brassmoor.Bench;

/// <summary>The most that the program takes in ten minutes, while somebody who owns everything taps all over it.</summary>
sealed class MemoryInPlay() : Measure("MB", 220)
{
    const int Seconds = 600;

    protected override double Take()
    {
        var campaign = new SavedCampaign(ContentFolder.Shipped);
        campaign.Surroundings.Storage!.Dispose(); // the program wants the folder for itself
        var chance = new Random(1);
        var program = Path.Combine(AppContext.BaseDirectory, "Brassmoor.dll");
        var taps = Enumerable.Range(5, Seconds - 5).SelectMany(second => new[] { "--tap", $"{second}:{chance.Next(20, 520)},{chance.Next(20, 940)}" });
        using var game = Process.Start("dotnet", ["exec", program, "--offscreen", "--folder", campaign.Folder, "--seconds", $"{Seconds}", .. taps]);
        var most = 0L;
        while (!game.WaitForExit(100))
        {
            game.Refresh();
            most = Math.Max(most, game.WorkingSet64);
        }
        campaign.Dispose();
        return game.ExitCode == 0 ? most / 1e6 : throw new InvalidOperationException("The game reported something");
    }
}
