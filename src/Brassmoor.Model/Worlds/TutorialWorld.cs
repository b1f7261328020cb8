namespace Brassmoor.Model;

/// <summary>The prologue, for those players whom the AB test begins there.</summary>
public sealed class TutorialWorld(GameState game) : SagaWorld(game, "tutorialworld")
{
    public override int Id => WorldManager.TutorialWorldId;
    public override string WorldName => Loc.S("Prologue");
    public override float MapHeight => 4250;
    public override World NextWorld => Game.WorldManager.World1;
}
