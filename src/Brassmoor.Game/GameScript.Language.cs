using Brassmoor.Model;

namespace Brassmoor.Game;

public sealed partial class GameScript
{
    /// <summary>All texts change at once, and the game speaks this language at its next start too.</summary>
    public void SetLanguage(string code)
    {
        Loc.SetLanguage(code);
        Client.languageCode = code;
        Game.Surroundings.IsLanguageChosen = true;
        Client.Save();
    }
}
