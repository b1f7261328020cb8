using System.Text.Json.Nodes;
using Brassmoor.Backend;
using Brassmoor.Model;
using SkiaSharp;

namespace Brassmoor.Preview;

/// <summary>An advert, over a stage.</summary>
sealed class AdvertPage(Advert advert) : Page(Players.At(16))
{
    public const int Count = 18;

    static readonly GameServer server = new(TimeProvider.System, new());

    protected override void Opened()
    {
        Loc.serverStrings = [.. Ask("/config/loc")["languages"]!.AsArray().Select(Language)];
        Loc.RefreshStrings();
        this.Town.Game.AdsMediationManager.Next = advert;
        this.Town.Ads.ShowAd(AdPlacement.ZovivIR);
    }

    /// <summary>What another server may send: a picture with an address.</summary>
    public static Advert Foreign()
    {
        var picture = SpriteManager.offerChestsOpen[3];
        using var surface = SKSurface.Create(new SKImageInfo((int)picture.Width, (int)picture.Height));
        picture.Draw(surface.Canvas);
        using var image = surface.Snapshot();
        return new()
        {
            id = 99, network = "somebody", seconds = 12, title = "Chests for Everybody", text = "Empty ones, too.",
            link = "https://chests.example/sale", picture = image.Encode(SKEncodedImageFormat.Png, 100).ToArray(),
        };
    }

    /// <summary>One of the town's own, as the server counts and sends them.</summary>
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
