namespace Brassmoor.Game;

/// <summary>Widgets that come and go, kept for the next time.</summary>
public sealed class PoolManager;
