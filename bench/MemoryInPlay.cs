namespace Brassmoor.Bench;

/// <summary>What the program holds after somebody who owns everything has tapped all over it for two and a half minutes.</summary>
sealed class MemoryInPlay() : Measure("MB", 140)
{
    const int Seconds = 150, Rest = 10;

    protected override double Take()
    {
        var chance = new Random(1);
        var held = 0L;
        PackedGame.Play(Seconds + Rest, Enumerable.Range(5, Seconds - 5).Select(second => $"{second}:{chance.Next(20, 520)},{chance.Next(20, 940)}"),
            (game, _) => held = game.WorkingSet64);
        return held / 1e6;
    }
}
