namespace Brassmoor.Preview;

/// <summary>Every page by its name. Each room of the game has a file with its own.</summary>
public static partial class Pages
{
    public static readonly IReadOnlyDictionary<string, Func<Page>> All = new Dictionary<string, Func<Page>>(
    [
        .. ShopArts(), .. Zones(), .. Adverts(), .. EventPages.All(), .. ScenePage.All(),
        .. Art, .. Ui, .. Settings, .. Map, .. Stage, .. Gadgets, .. Store, .. Tutorials, .. Makers,
    ]);
}
