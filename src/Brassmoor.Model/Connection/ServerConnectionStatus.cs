namespace Brassmoor.Model;

/// <summary>How the game stands with its server. From <see cref="ServerDown"/> on a value is final for this run.</summary>
public enum ServerConnectionStatus
{
    Offline = 0,
    Startup = 20,
    Online = 40,
    ServerDown = 1000,
    Incompatible = 2000,
    ClientErrorHandling = 3000,
}
