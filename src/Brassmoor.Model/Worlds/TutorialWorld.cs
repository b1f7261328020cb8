namespace Brassmoor.Model;

/// <summary>The prologue, for those players whom the AB test begins there.</summary>
public sealed class TutorialWorld(GameState game) : SagaWorld(game, "tutorialworld")
{
    public override int Id => WorldManager.TutorialWorldId;
    public override string WorldName => Loc.S("Prologue");
    public override float MapHeight => 4250;
    public override World NextWorld => Game.WorldManager.World1;

    /// <summary>Writes the prologue as somebody leaves it who has completed it.</summary>
    internal void FakeCompleteData(WorldDataSubcontainer container)
    {
        container.prog.ido = true;
        container.prog.hsb = container.prog.hsa = areas.LastOrDefault()?.endLevel ?? 0;
        container.sh = [.. shopManager.AllConfigs.Select(shop => new WorldShopSubcontainer { id = shop.id, d = true })];
        container.emp = [.. areas.Select(area => new WorldDidedaSubcontainer
        {
            eid = area.id,
            st = [.. area.stages.Select(stage => new AllTimeStageDataSubcontainer { id = stage.id })],
        })];
    }
}
