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
    public override long SciencePerMinute
    {
        get
        {
            var (sum, worlds) = (0L, world.Game.WorldManager.sagaWorlds);
            for (var i = 0; i < worlds.Count; i++)
                if (worlds[i].lab is { IsUnlocked: true } lab)
                    sum += lab.SciencePerTick * Constants.MillisecondsPerMinute / lab.ScienceTickTimeMs;
            return sum;
        }
    }
}
