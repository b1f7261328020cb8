using Brassmoor.Model;
using Brassmoor.Tests.Persistence;

namespace Brassmoor.AutoPlay;

/// <summary>Somebody comes back after years, with the files of one of the first versions, and plays on where he was.</summary>
/// <param name="name">For the command line.</param>
/// <param name="version">The version that he played.</param>
/// <param name="stage">The stage in which he left.</param>
sealed class OldSave(string name, int version, int stage) : Scene(name)
{
    public override void Pack(string folder) => new OldPlayer(version).Save(folder);

    public override bool Play(Session player)
    {
        if (!player.PlayUntil($"he is back in stage {stage}", town => town.Game.Outside.stageIdInFocus == stage))
            return false;
        player.Restart(TimeSpan.FromMinutes(1));
        return player.PlayUntil("he has beaten it", town => town.Game.WorldManager.GetSagaLevelState(stage)!.IsBeat)
            && player.PlayUntil("he goes on to the next one", town => town.Game.Outside.stageIdInFocus == stage + 1);
    }
}
