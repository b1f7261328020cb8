using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The splash, and behind it the way from nothing to the map.</summary>
/// <param name="load">Brings the player back, or makes a new one.</param>
public sealed class LaunchScript(Func<GameState> load) : Node
{
    /// <summary>How long the splash stands at least.</summary>
    const double SplashSeconds = 2;

    readonly Opening opening = new();
    GameScript? town;

    protected override void Created() => Add(opening);

    protected override void Frame(float seconds)
    {
        if (town == null && Screen!.FrameNumber > 1) town = new(load()) { IsActive = false };
        if (town == null || Screen!.Time < SplashSeconds) return;
        Remove(opening, town);
    }

    void Remove(Node opening, GameScript town)
    {
        var game = town.Game;
        opening.Remove();
        Parent!.Add(town);
        town.IsActive = true;
        game.Outside.isStartupComplete = true;
        town.SwitchFocusToWorld(game.WorldManager.World1);
        Remove();
    }
}
