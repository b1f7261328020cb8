namespace Brassmoor.Model;

/// <summary>The lab of a campaign world. All of them share the player's science.</summary>
public sealed class SagaLab : Lab
{
    public SagaLab(World world, LabConfiguration config) : base(world, config)
    {
        if (NumTracksUnlocked > 0)
            AddScience(config.scienceStart);
    }

    public override long Science
    {
        get => world.Game.Player.SagaScience;
        set => world.Game.Player.SagaScience = value;
    }

    /// <summary>Of all campaign labs together, as they fill one purse.</summary>
    public override long SciencePerMinute => world.Game.WorldManager.sagaWorlds
        .Select(saga => saga.lab)
        .Sum(lab => lab is { IsUnlocked: true } ? lab.SciencePerTick * Constants.MillisecondsPerMinute / lab.ScienceTickTimeMs : 0);
}
