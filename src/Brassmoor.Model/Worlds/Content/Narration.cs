namespace Brassmoor.Model;

/// <summary>A short scene between two people, played at an event of the game.</summary>
public sealed class Narration
{
    public string type = ""; // the name of a NarrationType
    public int value; // its stage, zone or world; minus an area's id for the area's endless stage
    public NarrationStep[] steps = [];
    public KeyedCommand[] closingCommands = []; // done when it has been played

    public static string KeyOf(NarrationType type, int value) => $"{type}{value}";
}

public enum NarrationType
{
    Undefined,
    BeforeStartStage,
    AfterStartStage,
    AfterBeatStage,
    AfterUnlockStage,
    WelcomeToZone,
    WelcomeToWorld,
}

/// <summary>Who stands where, and who says what. A missing side stays as it was.</summary>
public sealed class NarrationStep
{
    public CharacterTextStep? left;
    public CharacterTextStep? right;
}

public sealed class CharacterTextStep
{
    public string? character; // a key of characters.json; "None": the speaker leaves
    public string? text;
    public string[]? keyedStrings; // the names of what fills %1 to %4
}

/// <summary>"/json/narrations.json".</summary>
public sealed class WorldNarrationsConfiguration
{
    public Narration[] narrations = [];
}
