namespace Brassmoor.Model;

public enum ServerEndpoint { None, Local, Staging, Production }

/// <summary>What this build is. What may differ between two machines stands in Settings.</summary>
public static class Env
{
    /// <summary>The game's name, the same in every language.</summary>
    public const string productName = "Brassmoor";
}
