using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The stage that is being played: its street, its shops and what lies around them.</summary>
public sealed partial class StageScript : Node
{
    public bool IsAnimating => false;

    /// <summary>Starts the stage on the screen, with a flourish.</summary>
    public void AnimateStartStage() => this.Town.Game.Outside.levelInFocus?.StartLevel();
}
