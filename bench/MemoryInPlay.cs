namespace Brassmoor.Bench;

/// <summary>The most that the program takes in two and a half minutes, while somebody who owns everything taps all over it.</summary>
sealed class MemoryInPlay() : Measure("MB", 150)
{
    const int Seconds = 150;

    protected override double Take()
    {
        var chance = new Random(1);
        var most = 0L;
        PackedGame.Play(Seconds, Enumerable.Range(5, Seconds - 5).Select(second => $"{second}:{chance.Next(20, 520)},{chance.Next(20, 940)}"),
            (game, _) => most = Math.Max(most, game.WorkingSet64));
        return most / 1e6;
    }
}
