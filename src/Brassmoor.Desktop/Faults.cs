using Brassmoor.Model;

namespace Brassmoor.Desktop;

/// <summary>Hears of everything that goes wrong while the game plays, and prints each fault once.</summary>
sealed class Faults
{
    readonly HashSet<string> printed = [];

    public bool Any => printed.Count > 0;

    public void Report(Exception e) => Print(e.ToString());

    public void Report(string text) => Print(text);

    /// <summary>Takes in what was reported without being thrown.</summary>
    public void Collect()
    {
        while (Logger.Reports.TryDequeue(out var report))
            Print($"{report.Text} {report.Details}");
    }

    void Print(string fault)
    {
        if (printed.Add(fault))
            Console.Error.WriteLine(fault);
    }
}
