using Brassmoor.Model;

namespace Brassmoor.Preview;

/// <summary>The game itself, as the player comes back to it: lessons and all.</summary>
sealed class GamePage(GameState player) : Page(player)
{
    protected override void Opened() => this.Town.CompleteLaunch();
}
