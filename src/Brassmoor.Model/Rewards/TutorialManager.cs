namespace Brassmoor.Model;

public sealed class TutorialManager(GameState game)
{
    public readonly GameState Game = game;
}
