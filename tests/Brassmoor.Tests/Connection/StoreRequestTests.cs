using System.Text.Json.Nodes;
using Brassmoor.Model;

namespace Brassmoor.Tests.Connection;

public class StoreRequestTests
{
    [Fact]
    public void A_purchase_is_known_after_a_restart_and_confirmed_once_it_is_delivered()
    {
        var play = new OnlineGame();
        play.User.Purchases.Add(JsonNode.Parse(
            """{"id":1,"product_id":"gems","transaction_id":"a/1","state":"processed","rewards":[{"key":"gems","amount":500}],"usd_cents":499}"""));
        play.Connect();
        var purchase = Assert.Single(play.Game.Server.purchases);
        Assert.Equal(("processed", 500), (purchase.state, purchase.rewards[0].amount));

        var confirmations = 0;
        play.Game.Server.connection.SendRequest(new ConfirmPurchaseRequest(play.Game, purchase.transaction_id!, () => confirmations++));
        play.Wait(1);
        Assert.Equal((1, "confirmed"), (confirmations, (string?)play.User.Purchases[0]!["state"]));
    }
}
