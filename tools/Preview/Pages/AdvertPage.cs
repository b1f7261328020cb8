using System.Text.Json.Nodes;
using Brassmoor.Backend;
using Brassmoor.Model;

namespace Brassmoor.Preview;

/// <summary>One of the town's own spots, over a stage.</summary>
/// <param name="number">As the server counts them.</param>
sealed class AdvertPage(int number) : Page(Players.At(16))
{
    public const int Count = 18;

    static readonly GameServer server = new(TimeProvider.System, new());

    protected override void Opened()
    {
        Loc.serverStrings = [.. Ask("/config/loc")["languages"]!.AsArray().Select(Language)];
        Loc.RefreshStrings();
        this.Town.Game.AdsMediationManager.Next = Spot(number);
        this.Town.Ads.ShowAd(AdPlacement.ZovivIR);
    }

    /// <summary>As the server sends it.</summary>
    public static Advert Spot(int number)
    {
        var answer = Ask($"/adverts/next?after={Count + number - 1}&worlds=2");
        return new()
        {
            id = (int)answer["id"]!,
            network = (string?)answer["network"],
            seconds = (int)answer["seconds"]!,
            world = (int)answer["world"]!,
            shop = (int)answer["shop"]!,
            title = (string?)answer["title"],
            text = (string?)answer["text"],
        };
    }

    static JsonNode Ask(string path) => JsonNode.Parse(server.Answer(new("GET", path, [])).Body)!;

    static LocLanguage Language(JsonNode? language) => new()
    {
        languageCode = (string)language!["languageCode"]!,
        locStrings = [.. language["locStrings"]!.AsArray().Select(text => new LocString { key = (string)text!["key"]!, value = (string)text["value"]! })],
    };
}
