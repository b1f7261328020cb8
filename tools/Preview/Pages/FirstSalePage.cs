using Brassmoor.Model;

namespace Brassmoor.Preview;

/// <summary>Zuviv U tells of the first sale.</summary>
/// <param name="block">Where in the scene it begins.</param>
sealed class FirstSalePage(int block) : MapPage(Players.Learning(Players.Shopping(9), FlowTaskKind.After_Stage8_StarterPack))
{
    protected override void Opened()
    {
        this.Town.Game.TutorialManager.ActiveTutorials.Single().blockStep = block;
        this.Town.Game.Outside.isStartupComplete = true;
        base.Opened();
    }
}
