namespace Brassmoor.Model;

public enum BuildEnvironment { AndroidEditor, IOSEditor, AndroidDevice, IOSDevice, Standalone, Unsupported }

public enum ServerEndpoint { None, Local, Staging, Production }

/// <summary>What this build is. What may differ between two machines stands in Settings.</summary>
public static class Env
{
    public const BuildEnvironment current = BuildEnvironment.Standalone;

    /// <summary>The game's name, the same in every language.</summary>
    public const string productName = "Brassmoor";

    /// <summary>The folder in which the server keeps the content of live events; it knows no desktop.</summary>
    public const string platformString = "Android";
}
