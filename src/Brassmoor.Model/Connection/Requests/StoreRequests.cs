using System.Text.Json.Nodes;

namespace Brassmoor.Model;

/// <summary>What the store sells.</summary>
public sealed class GetIapProductsRequest(GameState game)
    : GetRequest<GetIapProductsResponse>(game, "/iap_products", ServerJson.Default.GetIapProductsResponse)
{
    public override RequestType Type => RequestType.GetIapProducts;

    protected override void Handle(GetIapProductsResponse answer) => Game.Database.Import(answer.iap_products);
}

public sealed class GetIapProductsResponse
{
    public IapProductDefinition[] iap_products = [];
}

public sealed class IapProductDefinition
{
    public int id;
    public string? product_id;
    public string? short_name;
    public int usd_cents;
    public RewardConfiguration[] rewards = [];
    public string? title;
    public string? description;
    public string? value_string;
}

/// <summary>What the player has bought.</summary>
public sealed class GetUserPurchasesRequest(GameState game)
    : GetRequest<GetUserPurchasesResponse>(game, $"/user/{game.Player.UserGuid}/purchases", ServerJson.Default.GetUserPurchasesResponse)
{
    public override RequestType Type => RequestType.GetUserPurchases;

    protected override void Handle(GetUserPurchasesResponse answer) => Game.Server.purchases = answer.purchases;
}

public sealed class GetUserPurchasesResponse
{
    public UserPurchaseDefinition[] purchases = [];
}

public sealed class UserPurchaseDefinition
{
    public int id;
    public string? store_id;
    public string? product_id;
    public string? transaction_id;
    public string? state; // created, processed or confirmed
    public RewardConfiguration[] rewards = [];
    public string? iso_currency_code;
    public string? localized_price_string;
    public int promo_id;
    public int offer_id;
    public int world_id;
    public bool is_revenue;
    public int usd_cents;
    public long created_at_ms;
    public int retention_day;
}

/// <summary>The player has what he bought: the server need not give it to him again.</summary>
public sealed class ConfirmPurchaseRequest(GameState game, string transactionId, Action confirmed)
    : ServerRequest(game, HttpMethod.Post, $"/user/{game.Player.UserGuid}/purchases/confirm")
{
    public override RequestType Type => RequestType.Confirmation;

    protected override string CreateUploadData() => new JsonObject { ["transaction_id"] = transactionId }.ToJsonString();

    protected override int OnResponse(ServerAnswer answer)
    {
        if (answer.Status == 204)
            confirmed();
        return answer.Status;
    }
}
