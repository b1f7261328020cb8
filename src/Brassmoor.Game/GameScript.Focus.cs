using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

public sealed partial class GameScript
{
    /// <summary>The screen is on its way to another place.</summary>
    public bool IsSwitchingFocus => false;

    /// <summary>Opens a stage.</summary>
    public void SwitchFocusToLevel(LevelState stage) { }

    /// <summary>Opens the map of a world.</summary>
    /// <param name="portalOrigin">From where the way to another world opens; the middle of the screen when there is none.</param>
    /// <param name="stageToFocusOn">Lies in the middle of the map.</param>
    public void SwitchFocusToWorld(World world, Node? portalOrigin = null, LevelState? stageToFocusOn = null) { }
}
