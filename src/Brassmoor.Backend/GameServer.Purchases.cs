using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Brassmoor.Backend;

/// <summary>
/// The practice till. An order becomes a purchase when the player says that he pays; no money is taken. Until then it is pending, and
/// his game does not hear of it.
/// </summary>
public sealed partial class GameServer
{
    const int MaxOpenOrders = 20;

    Response Order(User user, JsonObject body)
    {
        var (productId, promoId) = (body["product_id"]?.ToString(), body["promo_id"].Whole() ?? 0);
        if (Catalogue.Products.FirstOrDefault(product => product.At("product_id")?.ToString() == productId) is not { } product || !Sells(product, promoId))
            return Response.NotFound;
        while (user.Purchases.Count(IsPending) >= MaxOpenOrders)
            user.Purchases.Remove(user.Purchases.First(IsPending));
        var order = NewOrder(product, promoId, body["world_id"].Whole() ?? 0);
        order["id"] = user.Purchases.Max(purchase => purchase.At("id").Whole()) + 1 ?? 1;
        user.Purchases.Add(order);
        Users.Keep(user);
        return Response.Json(new() { ["transaction_id"] = order["transaction_id"]!.DeepClone() });
    }

    static JsonNode NewOrder(JsonObject product, long promoId, long worldId) => new JsonObject
    {
        ["store_id"] = "",
        ["product_id"] = product["product_id"]!.DeepClone(),
        ["transaction_id"] = Guid.NewGuid().ToString(),
        ["state"] = "pending",
        ["rewards"] = new JsonArray(),
        ["iso_currency_code"] = "USD",
        ["localized_price_string"] = ((product["usd_cents"].Whole() ?? 0) / 100m).ToString("0.00", CultureInfo.InvariantCulture),
        ["promo_id"] = promoId,
        ["world_id"] = worldId,
        ["usd_cents"] = product["usd_cents"]!.DeepClone(),
    };

    /// <summary>A bundle costs what its product costs, whatever the order says.</summary>
    static bool Sells(JsonObject product, long promoId) => promoId == 0 || Catalogue.Promos.Any(promo =>
        promo.At("id").Whole() == promoId && promo.At("product_id")?.ToString() == product.At("product_id")?.ToString());

    /// <summary>The player pays. Who asks twice pays once.</summary>
    Response Pay(User user, JsonObject body)
    {
        if (Purchase(user, body) is not { } purchase)
            return Response.NotFound;
        if (IsPending(purchase))
            (purchase["state"], purchase["created_at_ms"]) = ("created", NowMs);
        Users.Keep(user);
        return Response.Done;
    }

    /// <summary>The player has what he paid for.</summary>
    Response ConfirmPurchase(User user, JsonObject body)
    {
        if (Purchase(user, body) is { } purchase && !IsPending(purchase))
            purchase["state"] = "confirmed";
        Users.Keep(user);
        return Response.Done;
    }

    static Response Purchases(User user) => List("purchases", user.Purchases.Where(purchase => !IsPending(purchase)));

    static JsonNode? Purchase(User user, JsonObject body)
    {
        var id = body["transaction_id"]?.ToString() ?? throw new JsonException("Which purchase?");
        return user.Purchases.FirstOrDefault(purchase => purchase.At("transaction_id")?.ToString() == id);
    }

    static bool IsPending(JsonNode? purchase) => purchase.At("state")?.ToString() == "pending";
}
