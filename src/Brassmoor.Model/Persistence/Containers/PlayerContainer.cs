using System.Text.Json.Nodes;

namespace Brassmoor.Model;

/// <summary>The file "p": the player and all that goes with him from world to world.</summary>
public sealed class PlayerContainer : IContainer
{
    public PlayerDataSubcontainer p = new();
    public InventorySubcontainer inv = new();
    public NotificationsSubcontainer notif = new();
    public ZudozSubcontainer pig = new();
    public ToolboxSubcontainer tb = new();
    public TvSubcontainer tv = new();
    public AnalyticsSubcontainer an = new();
    public MonetizationSubcontainer mon = new();
    public DatabaseSubcontainer db = new();

    /// <summary>The flow tasks that wait for the player, each with its own keys.</summary>
    public List<JsonObject> tut = [];

    /// <summary>The arms of the AB tests.</summary>
    public List<KeyValueStringPair> abs = [];

    /// <summary>The conversions reached.</summary>
    public List<string> conv = [];

    /// <summary>When the player was created, in Unix milliseconds.</summary>
    public long cams;

    string IContainer.Code => "p";

    void IContainer.SaveIntoContainer(GameState game)
    {
        p.ww = game.ItemPortalDevice.earnedLevels;
        inv = game.Inventory.Save();
        pig = game.ItemZudozBank.Save();
        tb = game.ItemVariableReward.Save();
        tv = game.ItemAdViewer.Save();
        an = game.Analytics.Save();
        tut = game.TutorialManager.Save();
        cams = game.Player.createdAtMs;
    }

    void IContainer.LoadFromContainer(GameState game)
    {
        game.ItemPortalDevice.earnedLevels = p.ww;
        game.Inventory.Load(inv);
        game.ItemZudozBank.Load(pig);
        game.ItemVariableReward.Load(tb);
        game.ItemAdViewer.Load(tv);
        game.Analytics.Load(an);
        game.TutorialManager.Load(tut);
        game.Player.createdAtMs = cams;
    }
}

/// <summary>A name and its value.</summary>
public sealed class KeyValueStringPair
{
    public string k = "";
    public string v = "";
}
