namespace Brassmoor.Model;

/// <summary>The whole saved game, as it is held while playing and as the server keeps it.</summary>
public sealed class PlayerFullDataContainer
{
    public PlayerContainer? p;
    public TutorialContainer? t;
    public World1Container? w1;
    public World2Container? w2;
}
