using Brassmoor.Model;

namespace Brassmoor.Preview;

/// <summary>Every page by its name.</summary>
public static class Pages
{
    public static readonly IReadOnlyDictionary<string, Func<Page>> All = new Dictionary<string, Func<Page>>(
        ShopArts().Concat(Zones()).Concat(Adverts()).Concat(EventPages.All()).Concat(ScenePage.All()))
    {
        ["all shops at work"] = () => new AllShopArtsPage(),
        ["type"] = () => new TypePage(),
        ["tiles"] = () => new TilesPage(),
        ["buttons"] = () => new ButtonsPage(),
        ["buttons to press"] = () => new PressPage(),
        ["bars"] = () => new BarsPage(),
        ["badges"] = () => new BadgesPage(),
        ["effects"] = () => new EffectsPage(),
        ["dialog"] = () => new DialogPage(),
        ["question"] = () => new OpenDialogPage(gui => gui.ActivateYesNoDialog(GenericDialogYesNoType.ForfeitTimedStage)),
        ["wait"] = () => new OpenDialogPage(gui => gui.Dialog<PleaseWaitDialogScript>().ActivateDialog(PleaseWaitType.ConnectingToServer)),
        ["download"] = () => new OpenDialogPage(gui => gui.Dialog<PleaseWaitDialogScript>().ActivateDialog(() => 3.5f, 20, isUpdating: false)),
        ["help, story"] = () => new OpenDialogPage(gui => gui.Dialog<DynamicDialogScript>().ActivateDialog_StoryModeHelp()),
        ["help, live events"] = () => new OpenDialogPage(gui => gui.Dialog<DynamicDialogScript>().ActivateDialog_LiveEventsHelp()),
        ["thing found"] = () => Found(game => new(game, new RewardShopBoost(game, BoostType.SpeedBoost3, 3))),
        ["thing found, gems"] = () => Found(game => new(game, new RewardGems(game, 25))),
        ["thing found, gadget"] = () => Found(game => new(game, new RewardGadgetLevel(game, GadgetType.World1Speed, 1))),
        ["things found"] = () => Found(game =>
            new(game, new RewardGems(game, 25), new RewardShopBoost(game, BoostType.SpeedBoost1, 2), new RewardTimeWarp(game, BoostType.TimeWarp2, 1))),
        ["things found, boosts"] = () => Found(game => new RewardShopBoostPack(game, BoostPackType.Tutorial1).CreateRewardPackage()),
        ["message of the makers"] = () => Found(game => new(game) { isUserMessage = true }),
        ["settings"] = () => new OpenDialogPage(gui => gui.Dialog<SettingsDialogScript>().ActivateDialog()),
        ["settings, notifications"] = () => new OpenDialogPage(OpenNotifications, Players.WithEverything()),
        ["settings, notifications of a beginner"] = () => new OpenDialogPage(OpenNotifications, Players.At(4)),
        ["settings, contact"] = () => new OpenDialogPage(gui =>
        {
            gui.Dialog<SettingsDialogScript>().ActivateDialog();
            gui.Dialog<SettingsDialogScript>().SwitchToTab(2);
        }),
        ["language"] = () => new OpenDialogPage(gui => gui.Dialog<LanguageDialogScript>().ActivateDialog()),
        ["tooltips"] = () => new TooltipPage(),
        ["sheet"] = () => new OpenDialogPage(gui => gui.Dialog<FullSheetDialogScript>().ActivateDialog()),
        ["sheet, second one up"] = () => new OpenDialogPage(gui =>
        {
            gui.Dialog<FullSheetDialogScript>().ActivateDialog();
            gui.Dialog<FullSheetDialogScript>().ShowRewards();
        }),
        ["achievement"] = () => new OpenDialogPage(OpenAchievement),
        ["error"] = () => new OpenDialogPage(gui => gui.Dialog<TragicErrorDialogScript>().ActivateDialog(TragicErrorType.UnhandledException)),
        ["consent"] = () => new OpenDialogPage(gui => gui.Dialog<ConsentDialogScript>().ActivateDialog()),
        ["privacy policy"] = () => new OpenDialogPage(gui => gui.ActivateOkDialog(ConsentDialogScript.PrivacyPolicy)),
        ["message"] = () => new OpenDialogPage(gui => gui.ActivateOkDialog(GenericDialogOkType.ConnectionFailureStore)),
        ["cloud data, several"] = () => Cloud(2),
        ["cloud data, newer"] = () => Cloud(1),
        ["cloud data, sure?"] = () =>
            new OpenDialogPage(gui => gui.ActivateYesNoDialog(GenericDialogYesNoType.AreYouSureYouWantToCloudLoad with { Yes = null })),
        ["update available"] = () => new OpenDialogPage(gui => gui.Dialog<ClientUpgradeRequiredDialogScript>().ActivateDialogIfNecessary()),
        ["old game, half lost"] = () => new OpenDialogPage(gui => gui.ActivateOkDialog(GenericDialogOkType.News(StorageTrouble.OldWorld2Lost))),
        ["other environment"] = () => new OpenDialogPage(gui => gui.ActivateOkDialog(GenericDialogOkType.ConflictingEnvironments)),
        ["eases"] = () => new EasesPage(),
        ["list"] = () => new ListPage(),
        ["catalogue"] = () => new GalleryPage("sprites/.*(?<!_large)", 7),
        ["shops of world 1"] = () => new GalleryPage("world1/shops/.*_(bounce|icon)", 4),
        ["shops of world 2"] = () => new GalleryPage("world2/shops/.*_(bounce|icon)", 4, 0xB0CBE0),
        ["shadows of all shops"] = () => new ShadowsPage("world1", "world2"),
        ["shops of the frost fair"] = () => new GalleryPage("frost/shops/.*_(bounce|icon)", 3, 0xDDECF4),
        ["shops of the food trucks"] = () => new GalleryPage("trucks/shops/.*_(bounce|icon)", 3, 0xF7E7C9),
        ["shops of mage moor"] = () => new GalleryPage("moor/shops/.*_(bounce|icon)", 3, 0x6E9FA6),
        ["posters of the live events"] = () => new GalleryPage("(frost|trucks|moor)/(marketing|icon|coins/[a-z]*)", 3),
        ["streets of the live events"] = () => new GalleryPage(@"(frost|trucks|moor)/level/.*_\d", 3),
        ["cast"] = () => new GalleryPage(".*/characters/.*", 3),
        ["coins and dots"] = () => new GalleryPage(".*/(coins|stageDots)/.*(?<!_large)", 5),
        ["laboratories"] = () => new GalleryPage(".*/shopUpgrader/.*(?<!_large)", 4),
        ["penny green"] = () => new CountryPage("world1", "green", 0, 4, 6),
        ["thunder heights"] = () => new CountryPage("world1", "heights", 2, 5, 1, 8, 10, 14),
        ["chrome corner"] = () => new CountryPage("world2", "chrome", 101, 102, 103, 104),
        ["all countries"] = () => new GalleryPage(@".*/level/.*_\d", 3),
        ["beside the game"] = () => new GalleryPage(".*/level/.*_(left|right)", 4),
        ["postcards"] = () => new PostcardsPage(),
        ["map, new player"] = () => new MapPage(Players.New()),
        ["map, stage 16"] = () => new MapPage(Players.At(16)),
        ["map, stage 91"] = () => new MapPage(Players.At(91)),
        ["offers on the map"] = () => new OffersPage(),
        ["offers, older rules"] = () => new OlderOffersPage(),
        ["offers, last chance"] = () => new OlderOffersPage(isOver: true),
        ["first sale"] = () => new FirstSalePage(4),
        ["first sale, shown"] = () => new FirstSalePage(5),
        ["offer"] = () => new OffersPage("starter.99.10x"),
        ["offer, lab starter"] = () => new OffersPage("lab-storyStarter.599"),
        ["offer for gems"] = () => new OffersPage("sink.sb2.8.2x"),
        ["welcome back"] = () => new WelcomeBackPage(withAdvert: false),
        ["welcome back, with an advert"] = () => new WelcomeBackPage(withAdvert: true),
        ["welcome back, for gems"] = () => new WelcomeBackPage(withAdvert: true, isForGems: true),
        ["lesson: explains"] = () => new LessonPage(page => page.Explain()),
        ["lesson: asks"] = () => new LessonPage(page => page.Ask()),
        ["lesson: points"] = () => new LessonPage(page => page.Point()),
        ["lesson: stage 1"] = () => new StagePage(Players.Learning(Players.At(1), FlowTaskKind.Stage1_UnlockFirstShop)),
        ["lesson: laboratory"] = () => new LabPage(Players.Learning(Players.Researching(3, 600), FlowTaskKind.FirstLabResearch), isOpen: true),
        ["lesson: stage 4"] = () => new StagePage(Players.Learning(Players.At(4), FlowTaskKind.Stage4_UseATimeWarp)),
        ["lesson: stage 5"] = () => new StagePage(Players.Learning(Players.At(5), FlowTaskKind.Stage5_UnlockShopBoosts)),
        ["lesson: stage 7"] = () => new StagePage(Players.Learning(Players.At(7), FlowTaskKind.Stage7_FirstNewArea)),
        ["lesson: stage 8"] = () => new StagePage(Players.Learning(Players.WithTelevision(8), FlowTaskKind.Stage8_UnlockFreeBoosts)),
        ["lesson: stage 59"] = () => new StagePage(Players.Learning(Players.At(59), FlowTaskKind.Stage59_AllShopsInfiniteEnergy)),
        ["lesson: energy bank"] = () => new GamePage(Players.Learning(Players.At(110), FlowTaskKind.UnlockItemWorld2Energy)),
        ["lesson: toolbox"] = () => new GamePage(Players.Learning(Players.WithToolbox(), FlowTaskKind.UnlockItemVariableReward)),
        ["lesson: rims"] = () => new GamePage(Players.Learning(Players.WithGadgets(16), FlowTaskKind.UnlockItemWorld1Coins)),
        ["narration"] = () => new NarrationPage(),
        ["story of world 1"] = () => new StoryPage(Players.New()),
        ["story of world 2"] = () => new StoryPage(Players.At(91)),
        ["stage start"] = () => StageStart(6),
        ["stage start, first"] = () => StageStart(1),
        ["stage start, timed"] = () => StageStart(17),
        ["stage start, six shops"] = () => StageStart(66),
        ["stage finish"] = () => StageFinish(20, isWon: true),
        ["stage finish, only the next stage"] = () => StageFinish(17, isWon: true),
        ["stage finish, time up"] = () => StageFinish(66, isWon: false),
        ["timed stage"] = () => new StageDialogPage(Players.At(17), (town, stage) =>
        {
            town.Game.Outside.levelInFocus = stage;
            town.GUI.Dialog<StartBusinessDuelDialogScript>().ActivateDialog();
        }),
        ["new area"] = () => NewArea(1),
        ["new area, many shops"] = () => NewArea(7),
        ["upgrades"] = () => Upgrades(16),
        ["upgrades, first stage"] = () => Upgrades(2),
        ["upgrades, half of them"] = () => Upgrades(14, 50),
        ["map, gadgets"] = () => new MapPage(Players.WithGadgets(16)),
        ["map, after a night"] = () => new StageDialogPage(Players.At(16), (town, stage) => WelcomeBackPage.LeaveCoins(stage)),
        ["map, bridge"] = () => new StageDialogPage(Players.At(7), (town, stage) => town.Map.View<World1Script>().AnimateInBridgeToDideda2()),
        ["map, clouds part"] = () => new StageDialogPage(Players.At(85), (town, stage) => town.Map.Quake(town.Map.View<World1Script>().PartClouds(4))),
        ["map, lid opens"] = () => new StageDialogPage(Players.At(165), (town, stage) => town.Map.Quake(town.Map.View<World2Script>().OpenLab(4))),
        ["map, summit"] = () => new MapPage(Players.At(85)),
        ["map, last stage"] = () => new MapPage(Players.At(165)),
        ["map, replays"] = () => new StageDialogPage(Players.Replaying(7), (town, stage) => town.Map.ScrollMapPosition(stage.PreviousStage!, animate: false)),
        ["replay"] = () => new StageDialogPage(Players.Replaying(7), (town, stage) => town.GUI.Dialog<ReplayAreaDialogScript>()
            .ActivateDialog(town.Map, town.Game.WorldManager.World1.FirstArea)),
        ["run complete"] = () => new StageDialogPage(Players.AtTheFinish(), (town, stage) =>
            town.GUI.Dialog<AreaRunCompleteDialogScript>().ActivateDialog(town.Game.WorldManager.World1.FirstArea)),
        ["runs help"] = () => new OpenDialogPage(gui => gui.Dialog<DynamicDialogScript>().ActivateDialog_RunsHelp()),
        ["replays help"] = () => new OpenDialogPage(gui => gui.Dialog<DynamicDialogScript>().ActivateDialog_ReplaysHelp()),
        ["your coins"] = () => new StageDialogPage(Players.At(40), (town, stage) => town.GUI.Dialog<CurrencyCountsDialogScript>().ActivateDialog()),
        ["to be continued"] = () => new OpenDialogPage(gui => gui.Dialog<WorldComingSoonDialogScript>().ActivateDialog()),
        ["lab, locked"] = () => new LabPage(Players.At(1, isOnline: true), isOpen: false),
        ["lab, offline"] = () => new LabPage(Players.At(16), isOpen: false),
        ["lab, on the map"] = () => new LabPage(Players.Researching(16, 0), isOpen: false),
        ["lab, out of energy"] = () => new LabPage(Players.At(16, isOnline: true), isOpen: false),
        ["lab, new"] = () => new LabPage(Players.Researching(3, 600), isOpen: true),
        ["lab"] = () => new LabPage(Players.Researching(30, 2480), isOpen: true, LabPage.ResearchSome),
        ["lab, new area"] = () => new LabPage(Players.Researching(46, 2480), isOpen: true),
        ["lab, world 2"] = () => new LabPage(Players.Researching(100, 2480), isOpen: true, LabPage.ResearchSome),
        ["lab, all is researched"] = () => new LabPage(Players.Researching(85, 12480), isOpen: true, LabPage.ResearchAll),
        ["stage, first"] = () => new StagePage(Players.At(1)),
        ["stage, three shops"] = () => new StagePage(Players.At(5), StagePage.Play),
        ["stage, four shops"] = () => new StagePage(Players.At(16), StagePage.Play),
        ["stage, six shops"] = () => new StagePage(Players.At(66), StagePage.Play),
        ["stage, the best level is out of sight"] = () => new StagePage(Players.At(66), stage =>
        {
            StagePage.Play(stage);
            stage.area.SetCoins(stage.shopStates.Max(shop => shop.LevelUpCost), inFocus: true);
        }, stage => stage.ScrollToShop(stage.Shops[0])),
        ["stage, timed"] = () => new StagePage(Players.At(17), StagePage.Play),
        ["stage, world 2"] = () => new StagePage(Players.At(91), StagePage.Play),
        ["stage, time up"] = () => new StagePage(Players.At(17), StagePage.Expire),
        ["stage, begins"] = () => new StagePage(Players.At(16), _ => { }, stage => stage.AnimateStartStage()),
        ["stage, won"] = () => new StagePage(Players.Dressed(16), StagePage.NearlyWin, StagePage.LevelUp),
        ["stage, a shop opens"] = () => new StagePage(Players.At(1), stage => stage.StartLevel(), StagePage.LevelUp),
        ["stage, boosted"] = () => new StagePage(Players.At(16), StagePage.PlayBoosted, stage => stage.Shops[0].ToggleInfo()),
        ["stage, better shops"] = () => new StagePage(Players.At(16), StagePage.Play, StagePage.Improve),
        ["stage, whom to boost"] = () =>
            new StagePage(Players.At(16), StagePage.PlayBoosted, stage => stage.EnterUseBoostMode(BoostType.CoinBoost3, isPaid: true)),
        ["coin warps"] = () => new StagePage(Players.WithBoosts(16), StagePage.Play, OpenWarps),
        ["coin warp, at work"] = () => new StagePage(Players.WithBoosts(5), StagePage.Play, Warp),
        ["speed boosts"] = () => new StagePage(Players.WithBoosts(16), StagePage.PlayBoosted, stage => stage.Tray.ButtonBoostSpeed.Click()),
        ["coin boosts"] = () =>
            new StagePage(Players.WithBoosts(16), StagePage.PlayBoosted, stage => stage.Town.GUI.Dialog<GoldBoostDialogScript>().ActivateDialog()),
        ["energy boosts"] = () =>
            new StagePage(Players.WithBoosts(16), StagePage.PlayBoosted, stage => stage.Town.GUI.Dialog<EnergyBoostDialogScript>().ActivateDialog()),
        ["boost slots are full"] = () => new StagePage(Players.WithBoosts(16), StagePage.Play, stage =>
            stage.Town.GUI.Dialog<BoostUseErrorDialogScript>().ActivateDialog(BoostUseErrorReason.BoostSlotsFull)),
        ["extra time"] = () => new StagePage(Players.WithBoosts(17), StagePage.Play, OpenExtraTime),
        ["extra time, time up"] = () => new StagePage(Players.WithBoosts(17), StagePage.Expire, OpenExtraTime),
        ["extra time, first race"] = () => new StagePage(Players.WithBoosts(10), StagePage.Expire, OpenExtraTime),
        ["inventory"] = () => Inventory(Players.WithBoosts(16)),
        ["inventory, new player"] = () => Inventory(Players.At(2)),
        ["inventory, everything"] = () => Inventory(Players.WithEverything()),
        ["rims"] = () => Rims(),
        ["rims, shuffled"] = () => Rims(rims => rims.ButtonActivate.Click()),
        ["rims, charged"] = () => Rims(isRunning: true),
        ["rating"] = () => Rating(0),
        ["rating, four stars"] = () => Rating(4),
        ["advert of somebody else"] = () => new AdvertPage(AdvertPage.Foreign()),
        ["free boosts"] = () => FreeBoosts(_ => { }),
        ["free boosts, asleep"] = () => FreeBoosts(tv => (tv.adViewsToday, tv.lastAdViewerMs) = (tv.MaxAdsPerDay, tv.Game.ZvTime.NowMs)),
        ["free boosts, for gems"] = () => FreeBoosts(tv =>
            (tv.Game.ABTestManager.Get<ABTest_2020_11_16_Mon>().OfferGemBypassToAds, tv.Game.Inventory.gems) = (true, 40)),
        ["free boosts, won"] = () => FreeBoosts(tv => { }, isSeen: true),
        ["toolbox"] = () => Toolbox(_ => { }),
        ["toolbox, opens"] = () => Toolbox(dialog => dialog.ButtonClaimReward.Click()),
        ["toolbox, half full"] = () => Toolbox(_ => { }, hours: 4),
        ["closet"] = () => new OpenDialogPage(gui =>
        {
            var closet = gui.Town.Game.ItemZudozBank;
            foreach (var cosmetic in new[] { CosmeticType.ZudozShades, CosmeticType.ZudozChain, CosmeticType.ZudozJacket })
                closet.Purchase(cosmetic);
            closet.ToggleWearing(CosmeticType.ZudozJacket);
            gui.Dialog<ZudozClosetDialogScript>().ActivateDialog();
        }),
        ["speaker"] = () => new OpenDialogPage(gui => gui.Dialog<World1SpeedDialogScript>().ActivateDialog(), Players.WithEverything()),
        ["energy bank"] = () => new OpenDialogPage(gui => gui.Dialog<World2EnergyDialogScript>().ActivateDialog(), Players.WithEnergyBank()),
        ["store"] = () => new StorePage(StoreTab.Gems),
        ["store, featured"] = () => new StorePage(StoreTab.Featured),
        ["store, warps"] = () => new StorePage(StoreTab.Warps),
        ["store, boosts"] = () => new StorePage(StoreTab.Boosts),
        ["store, extras"] = () => new StorePage(StoreTab.Extras),
        ["store, extras of world 2"] = () => new StorePage(StoreTab.Extras, player: Players.Shopping(100)),
        ["store, in a live event"] = () => new StorePage(StoreTab.Featured, player: new EventVisitor("moor").Visit(2).Game),
        ["store, offline"] = () => new StorePage(StoreTab.Featured, player: Players.WithBoosts(16)),
        ["store, too dear"] = () => new StorePage(StoreTab.Warps, store => store.Cards.ElementAt(2).Button.Click()),
        ["store, till"] = () => new StorePage(StoreTab.Gems, store => store.Cards.ElementAt(3).Button.Click()),
        ["store, sold"] = () => new StorePage(StoreTab.Boosts, store => store.Cards.ElementAt(2).Button.Click()),
        ["prologue"] = () => new GamePage(Players.InPrologue(0)),
        ["prologue, fired"] = () => new GamePage(Players.Learning(Players.InPrologue(4), FlowTaskKind.After_Tutorial_Stage3)),
        ["prologue, home"] = () => new GamePage(Players.Learning(Players.FromPrologue(0), FlowTaskKind.UnlockChapter1)),
        ["prologue, stage 1"] = () => new StagePage(Players.Learning(Players.InPrologue(1), FlowTaskKind.Tutorial_Stage1)),
        ["prologue, stage 1, multiplier"] = () => new StagePage(AtMultiplier()),
        ["prologue, stage 2"] = () => new StagePage(Players.Learning(Players.InPrologue(2), FlowTaskKind.Tutorial_Stage2)),
        ["prologue, stage 3"] = () => new StagePage(Players.Learning(Players.InPrologue(3), FlowTaskKind.Tutorial_Stage3)),
        ["prologue, won"] = () => new StagePage(Players.InPrologue(2), StagePage.NearlyWin, StagePage.LevelUp),
        ["map, prologue"] = () => new MapPage(Players.InPrologue(2)),
        ["map, prologue, its end"] = () => new MapPage(Players.InPrologue(3)),
        ["chapters"] = () => new GalleryPage(".*/chapter", 1),
        ["travel, fired"] = () => new TravelPage(Players.InPrologue(4), worlds => null),
        ["travel, door opens"] = () => new TravelPage(Players.InPrologue(4), worlds => null, dialog => dialog.SheetTravel.Button.Click()),
        ["travel, chapter 1"] = () => new TravelPage(Players.FromPrologue(16), worlds => worlds.World1),
        ["travel, chapter 2"] = () => new TravelPage(Players.FromPrologue(16), worlds => worlds.World2),
        ["travel, next chapter"] = () => new TravelPage(Players.FromPrologue(16), worlds => null, dialog => dialog.BottomButtons[^1].Click()),
        ["travel, areas"] = () => new TravelPage(Players.FromPrologue(16), worlds => worlds.World1, dialog => dialog.ShowDidedas()),
        ["makers' game"] = () => new MapPage(Players.OfMakers(16)),
        ["makers' tools"] = () => Tools(0),
        ["makers' tools, inventory"] = () => Tools(1),
        ["makers' tools, platform"] = () => Tools(2),
        ["makers' tools, tests"] = () => Tools(3),
        ["busy"] = () => new BusyPage(),
        ["languages"] = () => new LanguagesPage(),
    };

    /// <summary>A page for each shop: "world1 shop 4".</summary>
    static IEnumerable<KeyValuePair<string, Func<Page>>> ShopArts() =>
        from shop in TownShops.All.Keys
        select KeyValuePair.Create<string, Func<Page>>($"{shop.Bundle} shop {shop.ShopId}", () => new ShopArtPage(shop.Bundle, shop.ShopId));

    /// <summary>A stage of each zone: "zone bay".</summary>
    static IEnumerable<KeyValuePair<string, Func<Page>>> Zones() =>
        from zone in new[] { ("green", 5), ("toffee", 13), ("copper", 22), ("bay", 32), ("snoring", 44), ("harbour", 57), ("heights", 71), ("lawn", 74),
            ("court", 77), ("mirrors", 80), ("throne", 84), ("chrome", 92), ("pixel", 103), ("sprocket", 114), ("clouds", 124), ("reset", 136),
            ("standby", 147), ("cablecar", 152), ("engine", 157), ("topfloor", 164) }
        select KeyValuePair.Create<string, Func<Page>>($"zone {zone.Item1}", () => new StagePage(Players.At(zone.Item2), StagePage.Play));

    /// <summary>Each spot in which the town praises itself: "advert 1".</summary>
    static IEnumerable<KeyValuePair<string, Func<Page>>> Adverts() =>
        AdvertPage.Spots.Select(spot => KeyValuePair.Create<string, Func<Page>>($"advert {spot.id}", () => new AdvertPage(spot)));

    /// <summary>One who has one level left to the first multiplier of his life.</summary>
    static GameState AtMultiplier()
    {
        var game = Players.Learning(Players.InPrologue(1), FlowTaskKind.Tutorial_Stage1);
        var stage = game.WorldManager.TutorialWorld.FirstStage;
        stage.StartLevel();
        stage.shopStates[0].SetLevel(stage.shopStates[0].LevelUpsForMultiplier - 1);
        stage.area.SetCoins(1e6, inFocus: true);
        game.TutorialManager.ActiveTutorials.First().tutorialStep = 5;
        return game;
    }

    static OpenDialogPage Found(Func<GameState, RewardPackage> package) => new(gui => gui.Town.Show(package(gui.Town.Game)));

    static StagePage Tools(int tab) => new(Players.WithEverything(), StagePage.Play, stage =>
    {
        var tools = stage.Town.GUI.Dialog<CheatsDialogScript>();
        tools.SwitchTab(tab);
        tools.ActivateDialog();
    });

    /// <summary>Saved games of several devices; the second is the player's own.</summary>
    static OpenDialogPage Cloud(int count) => new(gui =>
    {
        var game = gui.Town.Game;
        UserCloudSaveData[] users =
        [
            new()
            {
                um = new()
                {
                    user_guid = "0f6b1c52-8a4e-4f0d-b1ce-5d2f00decade", current_session = new() { did = "elsewhere", dn = "KITCHEN-LAPTOP", dm = "X64" },
                },
                ls = new() { hsu = 30, ms = game.ZvTime.NowMs },
            },
            new() { um = new() { user_guid = game.Player.UserGuid, current_session = SessionMetadata.Of(game.Surroundings.Device) }, ls = new() { hsu = 16 } },
        ];
        game.CloudSaveData.ForceResolution(users.Take(count));
        gui.Dialog<CloudLoadDialogScript>().ActivateDialog();
    });

    /// <summary>Opens one that the shops have just earned.</summary>
    static void OpenNotifications(GUIScript gui)
    {
        gui.Dialog<SettingsDialogScript>().ActivateDialog();
        gui.Dialog<SettingsDialogScript>().SwitchToTab(1);
        gui.Town.Game.NotificationsManager.DisableNotificationType(NotificationType.Toolbox);
    }

    static void OpenAchievement(GUIScript gui)
    {
        var achievement = gui.Town.Game.WorldManager.World1.areas.SelectMany(area => area.achievements)
            .First(one => one.requirement!.type == ZoneGoalRequirementType.TotalLevelUps);
        foreach (var shop in achievement.zone.shopStates)
            shop.SetLevel(500);
        gui.Dialog<ClaimDialogScript>().ActivateDialog(achievement);
    }

    static OpenDialogPage Inventory(GameState player) => new(gui => gui.Dialog<InventoryDialogScript>().ActivateDialog(), player);

    static OpenDialogPage Rims(Action<World1CoinsDialogScript>? play = null, bool isRunning = false) => new(gui =>
    {
        if (isRunning)
            gui.Town.Game.ItemWorld1Coins.Activate();
        var rims = gui.Dialog<World1CoinsDialogScript>();
        rims.ActivateDialog();
        if (play != null)
            gui.Motion.Play(new Sequence().Wait(0.5f).Append(() => play(rims)));
    }, Players.WithGadgets(16));

    static OpenDialogPage Toolbox(Action<VariableRewardDialogScript> play, int? hours = null) => new(gui =>
    {
        var dialog = gui.Dialog<VariableRewardDialogScript>();
        dialog.ActivateDialog();
        gui.Motion.Play(new Sequence().Wait(0.5f).Append(() => play(dialog)));
    }, Players.WithToolbox(hours));

    /// <summary>Asks on the map, and some stars are given.</summary>
    static StageDialogPage Rating(int stars) => new(Players.WithGadgets(16), (town, stage) =>
    {
        if (stars == 0)
            return;
        town.GUI.Dialog<RateUsDialogScript>().ActivateDialog(town.Map.Gadgets.RateUs);
        town.Motion.Play(new Sequence().Wait(1).Append(town.GUI.Dialog<RateUsDialogScript>().Stars[stars - 1].Click));
    });

    /// <param name="isSeen">An advert has just ended, and the player collects.</param>
    static StagePage FreeBoosts(Action<ItemAdViewer> prepare, bool isSeen = false) => new(Players.WithTelevision(), StagePage.Play, stage =>
    {
        var town = stage.Town;
        prepare(town.Game.ItemAdViewer);
        town.Game.AdsMediationManager.Next = AdvertPage.Spots[0];
        town.GUI.Dialog<FreeBoostsDialogScript>().ActivateDialog();
        if (!isSeen)
            return;
        town.Ads.State = AdState.Completed;
        stage.Motion.Play(new Sequence().Wait(1).Append(town.GUI.Dialog<FreeBoostsDialogScript>().CloseButtonClick));
    });

    static void OpenWarps(StageScript stage) => stage.Town.GUI.Dialog<TimeWarpsDialogScript>().ActivateDialog(stage.ButtonTimeWarps);

    static void Warp(StageScript stage) => stage.Town.GUI.Dialog<AnimTimeWarpUseDialogScript>()
        .ActivateAnimation(stage.Town.GUI.Dialog<TimeWarpsDialogScript>().Panels[1].ImageBoost, BoostType.TimeWarp2, isFree: true);

    static void OpenExtraTime(StageScript stage) => stage.Town.GUI.Dialog<ExtraTimeDialogScript>().ActivateDialog(stage.ButtonTimedStageExtensions);

    static StageDialogPage StageStart(int id) => new(Players.At(id), (town, stage) =>
        town.GUI.Dialog<LevelStartDialogScript>().ActivateStartDialog(town.Map.WorldScript!.BlobOf(stage), stage));

    static StageDialogPage StageFinish(int id, bool isWon) => new(Players.At(id), (town, stage) =>
    {
        Players.End(stage, isWon);
        town.GUI.Dialog<LevelStartDialogScript>().ActivateFinishDialog(stage);
    });

    static StageDialogPage NewArea(int stage) =>
        new(Players.At(stage), (town, stage) => town.GUI.Dialog<NewAreaFoundDialogScript>().ActivateDialog(stage.zone));

    static StagePage Upgrades(int stage, int share = 0) => new(Players.At(stage), stage =>
    {
        StagePage.Play(stage);
        var claimables = stage.area.claimables;
        foreach (var claimable in claimables.Take(share * claimables.Count / 100))
            claimable.Claim(force: true);
        stage.area.SetCoins(claimables.First(claimable => !claimable.IsClaimed).coinCost * 100, inFocus: true);
    }, stage => stage.Town.GUI.Dialog<UpgradesDialogScript>().ActivateDialog(animate: true));
}
