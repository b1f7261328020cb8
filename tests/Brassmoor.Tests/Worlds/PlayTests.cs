using Brassmoor.Model;

namespace Brassmoor.Tests.Worlds;

public class PlayTests
{
    static readonly SmallBundle town = new SmallBundle("world1")
        .Area(1, new SmallZone([0, 4], "3,0", "2,4") { With = AddUpgrades }, new SmallZone([4, 6], "2,3") { EndlessLevels = 2 })
        .Area(2, new SmallZone([0, 6], "3,2", "2,2") { With = v => v.levelConfigurations[1].timeLimitMinutes = 5 });

    [Fact]
    public void A_player_goes_through_the_town()
    {
        var play = new SmallGame(town).Start();
        PlayFirstArea(play);
    }

    [Fact]
    public void A_game_that_is_reloaded_after_every_move_goes_the_same_way()
    {
        var expected = Record(reloads: false);
        var actual = Record(reloads: true);
        for (var i = 0; i < expected.Count; i++)
            Assert.Equal(expected[i], actual[i]);
    }

    static List<string> Record(bool reloads)
    {
        var states = new List<string>();
        var play = new SmallGame(town) { ReloadsEveryStep = reloads };
        play.Moved = move => states.Add($"{states.Count} {move}\n{StateText.Of(play.World)}");
        PlayFirstArea(play.Start());
        return states;
    }

    static void PlayFirstArea(SmallGame play)
    {
        play.EnterNextStage();
        play.BuyLevel(0);
        play.Tap(0);
        play.Wait(20);
        play.Claim("faster");
        play.FinishStage();
        play.EnterNextStage();
        play.FinishStage();
        play.EnterNextStage();
        play.FinishStage();
    }

    static void AddUpgrades(ZoneConfigurationVariant zone) => zone.zoneUnlockables =
    [
        new() { id = "faster", unlockLevel = 1, coinCost = 50, improvementShopId = 0, improvementType = "speed", improvementMultiplier = "2" },
    ];
}
