using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The stage that is being played: its street, its shops and what lies around them.</summary>
public sealed partial class StageScript : Node
{
    public bool IsAnimating => false;

    /// <summary>A dialog or a lesson holds the stage.</summary>
    public void Pause() => this.Town.Game.Outside.isStagePaused = true;

    public void Unpause() => this.Town.Game.Outside.isStagePaused = false;

    /// <summary>Starts the stage on the screen, with a flourish.</summary>
    public void AnimateStartStage() => this.Town.Game.Outside.levelInFocus?.StartLevel();
}
