using Brassmoor.Model;

namespace Brassmoor.Tests.Rewards;

public class GadgetTests
{
    readonly SmallGame play = new SmallGame(new SmallBundle("world1").Area(1, new SmallZone([0], "5"))).Start();

    GameState Game => play.Game;

    ItemWorld1Coins Coins => Game.ItemWorld1Coins;

    [Fact]
    public void The_first_two_coin_bonuses_are_good_and_the_others_are_luck()
    {
        Coins.SetEarnedLevel(1);
        var bonuses = Enumerable.Range(0, 100).Select(_ =>
        {
            Coins.Activate();
            return Coins.CurrentCoinBonus;
        }).ToList();
        Assert.Equal([0.3m, 0.4m], bonuses.Take(2));
        Assert.Equal([0.1m, 0.2m, 0.3m, 0.4m], bonuses.Distinct().Order());
    }

    [Fact]
    public void A_coin_bonus_is_charged_up_to_three_hours_and_ends_to_the_millisecond()
    {
        Coins.SetEarnedLevel(1);
        Coins.Activate();
        for (var i = 0; i < 20; i++)
            Coins.AddTime();
        Assert.Equal(180 * 60_000, Coins.MsLeft);
        Assert.Equal("+30%", Coins.MultiplierText);

        play.EnterNextStage();
        play.BuyLevel(0);
        var plain = play.Shop(0).RunCoins / 1.3;
        Coins.expirationMs = play.World.lastFastForwardedToMs + 1;
        play.Wait(0.002);
        Assert.Equal((0m, Math.Round(plain)), (Coins.CurrentCoinBonus, play.Shop(0).RunCoins));
    }

    [Fact]
    public void A_faster_shop_keeps_the_share_of_its_run_that_is_done()
    {
        play.EnterNextStage();
        play.BuyLevel(0);
        play.Tap(0);
        play.Wait(1);
        var shop = play.Shop(0);
        var (runTime, share) = (shop.RunTimeMs, Share());
        Game.ItemWorld1Speed.SetEarnedLevel(1);
        Game.ItemWorld1Speed.SetPurchasedLevel(2);
        Assert.Equal(runTime / 1.3, shop.RunTimeMs, 6);
        Assert.Equal(share, Share(), 0.001f);

        float Share() => shop.GetRunPctAtMs(Game.ZvTime.NowMs);
    }

    [Fact]
    public void More_levels_than_there_are_count_as_the_last_one()
    {
        Coins.SetEarnedLevel(4);
        Coins.SetPurchasedLevel(3);
        Coins.Activate();
        Assert.Equal((5, 0.7m), (Coins.Level, Coins.CurrentCoinBonus));
    }
}
