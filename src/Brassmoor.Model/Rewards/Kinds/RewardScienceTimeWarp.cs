namespace Brassmoor.Model;

/// <summary>The science that a world's lab makes in some minutes. The store sells three sizes of it.</summary>
public sealed class RewardScienceTimeWarp(GameState game, int minutes = 0, int worldId = 0) : WorldReward(game, worldId)
{
    public int minutes = minutes;

    /// <summary>Which of the store's three it is, or -1.</summary>
    public int storeIndex = -1;

    public override string SerializationString => "st";
    public override string? AlternateImportString => "sciencetime";

    public override bool SetUpFromStrings(string[] parts, int defaultWorldId) => base.SetUpFromStrings(parts, defaultWorldId) && minutes > 0;

    protected override void Exchange(RewardValues values)
    {
        minutes = values.Number("m", minutes);
        worldId = values.World(worldId);
        storeIndex = values.Hidden("i", storeIndex);
    }
}
