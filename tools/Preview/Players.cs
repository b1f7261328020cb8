using Brassmoor.Model;

namespace Brassmoor.Preview;

/// <summary>Players for the pages: each has come a certain way, on a machine whose clock stands.</summary>
public static class Players
{
    /// <summary>Who he is. It can be read in his options.</summary>
    public const string Guid = "7c1e90ad-5b2f-4c16-9a0e-3d1f00c0ffee";

    static readonly TimeProvider clock = new StandingClock();

    /// <summary>One who is in the prologue: he has opened a stage of it and beaten all before. After the third comes the end.</summary>
    public static GameState InPrologue(int stageId)
    {
        var game = GameState.Load(new() { Content = ContentFolder.Shipped, Machine = clock, Arms = { ["ab_tutorials"] = ABTest_Tutorials.variant } });
        game.WorldManager.TutorialWorld.SwitchFocusTo();
        game.Step(0);
        Play(game.WorldManager.TutorialWorld, stageId);
        return game;
    }

    /// <summary>One who has come from the prologue to a stage of World 1.</summary>
    public static GameState FromPrologue(int stageId)
    {
        var game = InPrologue(4);
        game.WorldManager.TutorialWorld.SwitchFocusFrom();
        game.WorldManager.World1.SwitchFocusTo();
        game.Step(0);
        Play(game.WorldManager.World1, stageId);
        return game;
    }

    /// <summary>One who has seen nothing yet.</summary>
    /// <param name="isOnline">A server backs the clock.</param>
    /// <param name="hasStore">The server does all that it can do.</param>
    public static GameState New(bool isOnline = false, bool hasStore = false)
    {
        var (time, all) = (isOnline ? new TimeServer() : null, hasStore ? new WholeServer() : null);
        var http = time?.Client ?? all?.Client;
        var game = GameState.Load(new() { Content = ContentFolder.Shipped, Machine = clock, Http = http });
        time?.Game = game;
        all?.Game = game;
        game.Player.UserGuid = Guid;
        game.WorldManager.World1.SwitchFocusTo();
        game.Step(0);
        return game;
    }

    /// <summary>One whose game knows a world by the name of its bundle: live events need a visitor.</summary>
    public static GameState Near(string bundle) => New() is var game && game.WorldManager.sagaWorlds.Any(world => world.AssetBundleName == bundle)
        ? game : new EventVisitor(bundle).Download().Game;

    public static World WorldOf(GameState game, string bundle) =>
        game.WorldManager.sagaWorlds.Concat(game.WorldManager.EventWorlds).First(world => world.AssetBundleName == bundle);

    /// <summary>One who has opened a stage of World 1 or 2 and beaten all before it.</summary>
    public static GameState At(int stageId, bool isOnline = false, bool hasStore = false)
    {
        var game = New(isOnline, hasStore);
        Play(game.WorldManager.World1, stageId);
        if (stageId < game.WorldManager.World2.startLevel)
            return game;
        game.WorldManager.World1.SwitchFocusFrom();
        game.WorldManager.World2.SwitchFocusTo();
        game.Step(0);
        Play(game.WorldManager.World2, stageId);
        return game;
    }

    /// <summary>One who tries the game out before the players get it, at a server that can do everything.</summary>
    /// <param name="arms">The tests that he wants to see otherwise.</param>
    public static GameState OfMakers(int stageId, params (string Test, string Arm)[] arms)
    {
        var server = new WholeServer();
        Surroundings surroundings = new() { Content = ContentFolder.Shipped, Machine = clock, Http = server.Client, Arms = arms.ToDictionary() };
        surroundings.Settings.endpoint = ServerEndpoint.Staging;
        var game = server.Game = GameState.Load(surroundings);
        game.WorldManager.World1.SwitchFocusTo();
        game.Step(0);
        Play(game.WorldManager.World1, stageId);
        for (var seconds = 0; seconds < 20; seconds++)
            game.Step(1);
        return game;
    }

    /// <summary>One for whom nothing waits but a lesson.</summary>
    public static GameState Learning(GameState game, FlowTaskKind lesson)
    {
        while (game.TutorialManager.ActiveTutorials.FirstOrDefault() is { } task)
            task.DeactivateTutorial();
        game.TutorialManager.ActivateNew(lesson);
        return game;
    }

    /// <summary>One who owns what helps all shops at once, and some gems.</summary>
    public static GameState WithGadgets(int stageId)
    {
        var game = At(stageId);
        foreach (var gadget in (Gadget[])[game.ItemVariableReward, game.ItemWorld1Coins, game.ItemPortalDevice])
            if (!gadget.IsUnlocked)
                gadget.SetEarnedLevel(1);
        game.Inventory.AddGems(1284);
        return game;
    }

    /// <summary>One who owns some boosts and warps, and some gems for others.</summary>
    public static GameState WithBoosts(int stageId)
    {
        var game = At(stageId);
        foreach (var (boost, count) in new[] { (BoostType.SpeedBoost2, 2), (BoostType.SpeedBoost3, 1), (BoostType.CoinBoost1, 4), (BoostType.EnergyBoost2, 12),
            (BoostType.TimeWarp2, 2) })
            game.Inventory.AddBoost(boost, count);
        game.Inventory.AddGems(284);
        return game;
    }

    /// <summary>One who has bought clothes for his banker.</summary>
    public static GameState Dressed(int stageId)
    {
        var game = At(stageId);
        foreach (var cosmetic in new[] { CosmeticType.ZudozShades, CosmeticType.ZudozChain, CosmeticType.ZudozJacket })
            game.ItemZudozBank.Purchase(cosmetic);
        return game;
    }

    /// <summary>One who has some gems, and has bought this and that.</summary>
    public static GameState Shopping(int stageId = 30)
    {
        var game = At(stageId, hasStore: true);
        for (var seconds = 0; seconds < 20; seconds++)
            game.Step(1);
        game.Outside.worldInFocus!.lab!.FillEnergy();
        foreach (var gadget in (Gadget[])[game.ItemWorld1Coins, game.ItemWorld1Speed])
            if (!gadget.IsUnlocked)
                gadget.SetEarnedLevel(1);
        game.ItemWorld1Speed.SetPurchasedLevel(1);
        game.ItemZudozBank.Purchase(CosmeticType.ZudozShades);
        game.Inventory.AddGems(684);
        return game;
    }

    /// <summary>One who has every gadget.</summary>
    public static GameState WithEverything()
    {
        var game = WithBoosts(91);
        foreach (var gadget in (Gadget[])[game.ItemVariableReward, game.ItemAdViewer, game.ItemPortalDevice, game.ItemWorld1Coins, game.ItemWorld1Speed,
            game.ItemWorld2Energy])
            if (!gadget.IsUnlocked)
                gadget.SetEarnedLevel(1);
        return game;
    }

    /// <summary>One whose toolbox is full, or was emptied some hours ago.</summary>
    public static GameState WithToolbox(int? hours = null)
    {
        var game = At(16, isOnline: true);
        for (var seconds = 0; seconds < 3; seconds++)
            game.Step(1);
        game.ABTestManager.Get<ABTest_RemoveToolbox>().LoadAssignment(ABTest.control);
        if (!game.ItemVariableReward.IsUnlocked)
            game.ItemVariableReward.SetEarnedLevel(1);
        if (hours is { } ago)
            game.ItemVariableReward.startTimeMs = game.ZvTime.NowMs - (ago * Constants.MillisecondsPerHour);
        game.Inventory.AddGems(284);
        return game;
    }

    /// <summary>One who has a television, and a server that says what day it is.</summary>
    public static GameState WithTelevision(int stageId = 16)
    {
        var game = At(stageId, isOnline: true);
        for (var seconds = 0; seconds < 3; seconds++)
            game.Step(1);
        if (!game.ItemAdViewer.IsUnlocked)
            game.ItemAdViewer.SetEarnedLevel(1);
        return game;
    }

    /// <summary>One whose energy bank fits three shops.</summary>
    public static GameState WithEnergyBank()
    {
        var game = At(120);
        var bank = game.ItemWorld2Energy;
        if (!bank.IsUnlocked)
            bank.SetEarnedLevel(1);
        bank.AddEnergy(25);
        foreach (var shop in new[] { 102, 105, ItemWorld2Energy.StartAdapterShopId })
            if (!bank.HasShopAdapter(shop))
                bank.AddShopAdapter(shop);
        return game;
    }

    /// <summary>One who has been through the first area often enough to know its best times.</summary>
    public static GameState Replaying(int stageId)
    {
        var game = At(stageId);
        var area = game.WorldManager.World1.FirstArea;
        area.numCompletions = 3;
        area.bestRuns.AddRange([new(4_205_000, 1), new(5_518_000, 0), new(9_021_000, 2)]);
        var board = game.Leaderboards.CreateOrGet(area);
        board.snapshot = (412, 2500);
        board.HandleRankingsResponse(new() { status = "populated", rank = 37, num_users = 400, is_local = true });
        return game;
    }

    /// <summary>One who has just finished a race through the first area.</summary>
    public static GameState AtTheFinish()
    {
        var game = Replaying(7);
        var area = game.WorldManager.World1.FirstArea;
        (area.areaStartMs, area.areaEndMs) = (game.ZvTime.NowMs - 5_518_000, game.ZvTime.NowMs);
        return game;
    }

    /// <summary>One whose laboratory works, with so much science.</summary>
    public static GameState Researching(int stageId, long science)
    {
        var game = At(stageId, isOnline: true);
        var lab = game.Outside.worldInFocus!.lab!;
        for (var seconds = 0; seconds < 3; seconds++)
            game.Step(1);
        lab.FillEnergy();
        game.Step(11);
        lab.Science = science;
        game.Server.queuedGenericMessages.Clear();
        return game;
    }

    internal static void Play(World world, int stageId)
    {
        while (world.StageToUnlock is { } stage && stage.id <= stageId)
        {
            stage.HandleStageUnlock();
            if (stage.id < stageId)
                Win(stage);
        }
        world.Game.Step(0);
        // On this short cut nothing was delivered; the validator has just given it, and said so.
        world.Game.Server.queuedGenericMessages.Clear();
    }

    /// <summary>Plays a stage to its end, which the player has not seen yet.</summary>
    public static void End(LevelState stage, bool isWon)
    {
        stage.StartLevel();
        foreach (var shop in stage.shopStates)
            shop.SetLevel(shop.EndLevelForStageId(stage.id) - (isWon ? 0 : 1));
        stage.HandleStageCompletion();
    }

    static void Win(LevelState stage)
    {
        End(stage, isWon: true);
        stage.AcknowledgeStageCompletion();
    }

    sealed class StandingClock : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => new(2026, 9, 1, 12, 0, 0, TimeSpan.Zero);
    }
}
