namespace Brassmoor.Preview;

/// <summary>Every page by its name.</summary>
public static class Pages
{
    public static readonly IReadOnlyDictionary<string, Func<Page>> All = new Dictionary<string, Func<Page>>
    {
        ["type"] = () => new TypePage(),
        ["tiles"] = () => new TilesPage(),
        ["buttons"] = () => new ButtonsPage(),
        ["bars"] = () => new BarsPage(),
        ["badges"] = () => new BadgesPage(),
        ["dialog"] = () => new DialogPage(),
        ["eases"] = () => new EasesPage(),
        ["list"] = () => new ListPage(),
        ["busy"] = () => new BusyPage(),
        ["languages"] = () => new LanguagesPage(),
    };
}
