namespace Brassmoor.Model;

/// <summary>Names that many texts share.</summary>
public static class SettingsConfig
{
    /// <summary>She invents things, and tells the story.</summary>
    public static string NarratorName => Loc.S("Viz");

    /// <summary>Her kettle. Whoever began in the prologue knows it by its number.</summary>
    public static string RobotName(GameState game) =>
        game.ABTestManager.Get<ABTest_Tutorials>().UseTutorialWorld ? Loc.S("Robot\u00A0#%1", 1) : Loc.S("Vaza");
}
