using Brassmoor.Backend;
using Brassmoor.Model;

namespace Brassmoor.Preview;

/// <summary>The game's server with all that it sells, on the game's own clock.</summary>
sealed class WholeServer : TimeProvider
{
    public GameState? Game { private get; set; }

    public HttpClient Client => EmbeddedServer.Connect(new(this, new UserStore()) { TakesPocketMoney = true });

    public override DateTimeOffset GetUtcNow() => Game == null ? DateTimeOffset.UnixEpoch : DateTimeOffset.FromUnixTimeMilliseconds(Game.ZvTime.NowMs);
}
