namespace Brassmoor.Model;

/// <summary>Names that many texts share.</summary>
public static class SettingsConfig
{
    /// <summary>She invents things, and tells the story.</summary>
    public static string NarratorName => Loc.S("Viz");
}
