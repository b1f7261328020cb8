using Brassmoor.Game;
using Brassmoor.Preview;

namespace Brassmoor.Tests;

public sealed class WelcomeBackTests : StageTest
{
    [Theory]
    [InlineData(false, 5_000_000)]
    [InlineData(true, 10_000_000)]
    public void What_the_shops_earned_meanwhile_is_paid_when_the_welcome_is_over(bool isDoubled, double paid)
    {
        var stage = Players.At(16).WorldManager.World1.Stage(16)!;
        stage.StartLevel();
        var town = Enter(stage);
        town.Ads.State = AdState.Ready;
        stage.area.lastVisitedMs -= 3_600_000;
        stage.area.SetCoins(5_000_000, inFocus: false);
        Wait(2);
        var dialog = town.GUI.Open<WelcomeBackDialogScript>()!;
        var before = stage.area.Coins;
        if (isDoubled)
            town.Ads.State = AdState.Completed;
        Wait(1);
        dialog.Close();
        Assert.Equal(before + paid, stage.area.Coins);
    }
}
