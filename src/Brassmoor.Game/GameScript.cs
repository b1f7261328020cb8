using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>
/// The running game: the player, the screens on which he plays, and what they share. There is one for each screen, and every
/// node on it reaches it as its Town.
/// </summary>
public sealed partial class GameScript : Node
{
    /// <summary>The player and everything that changes for him. A cloud save brings another one.</summary>
    public GameState Game { get; private set; }

    public readonly PoolManager Pools = new();
    public readonly AudioManager Audio = new();
    public readonly AdManager Ads = new();
    public readonly Emitter Emitter;
    public readonly WorldMapScript Map = new();
    public readonly StageScript Stage = new();
    public readonly GUIScript GUI = new();
    public readonly TutorialScript Tutorials = new();

    public GameScript(GameState game)
    {
        (Game, Emitter) = (game, new(this));
        Children = [Audio, Map, Stage, GemsHUD, GUI, Tutorials];
        game.TutorialManager.Host = Tutorials;
        game.Audience = this;
    }

    protected override void Created()
    {
        Screen!.Owner = this;
        Screen.KeyPressed += HandleKey;
    }
}
