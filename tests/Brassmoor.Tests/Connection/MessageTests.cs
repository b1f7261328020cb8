using System.Text.Json.Nodes;
using Brassmoor.Model;

namespace Brassmoor.Tests.Connection;

public class MessageTests
{
    readonly OnlineGame play = new();

    GameState Game => play.Game;

    IEnumerable<string?> Reports => play.Server.Reports.Select(report => (string?)report["message"]);

    [Fact]
    public void A_gift_is_given_once_however_often_the_server_sends_it()
    {
        const string Gift = """{"id":7,"dialog_title":"Thank you!","note":"For you","rewards":[{"key":"gems","amount":50}]}""";
        play.User.Messages.Add(JsonNode.Parse(Gift));
        var gems = Game.Inventory.gems;
        play.Connect();
        Assert.Equal(gems + 50, Game.Inventory.gems);
        Assert.Empty(play.User.Messages);

        // Its confirmation was lost.
        play.User.Messages.Add(JsonNode.Parse(Gift));
        Restart();
        Assert.Equal(gems + 50, Game.Inventory.gems);
        Assert.Empty(play.User.Messages);
    }

    [Fact]
    public void Commands_are_done_once_and_bad_ones_do_not_hold_up_the_others()
    {
        Game.Player.lastProcessedCommandId = 4;
        var gems = Game.Inventory.gems;
        Command(4, "EnqueueThingFound", "0-1000-gems");
        Command(5, "EnqueueThingFound", "0-50-nonsense");
        Command(6, "EnqueueThingFound", "0-50");
        Command(7, "enqueuethingfound", "0-50-gems");
        Command(8, "SetABTestAssignment", "ab_zudoz_closet=show");
        Command(9, "EnqueueThingFound", "0-50-gems");
        play.Connect();
        play.Wait(60);
        Assert.Equal(9, Game.Player.lastProcessedCommandId);
        Assert.True(Game.ABTestManager.Get<ABTest_ZudozCloset>().ShouldShowZudozCloset);
        Assert.Equal(gems + 50, Game.Inventory.gems);
        Assert.Equal(3, Reports.Count(report => report!.StartsWith("Invalid KeyedCommand", StringComparison.Ordinal)));
    }

    void Command(int id, string key, string details) =>
        play.User.Commands.Add(new JsonObject { ["id"] = id, ["key"] = key, ["details"] = details });

    /// <summary>The same player, as his save brings him back.</summary>
    void Restart()
    {
        var (last, saved) = (Game, (IContainer)new PlayerContainer());
        saved.SaveIntoContainer(last);
        play.Start();
        Game.Player.UserGuid = last.Player.UserGuid;
        saved.LoadFromContainer(Game);
        play.Connect();
    }
}
