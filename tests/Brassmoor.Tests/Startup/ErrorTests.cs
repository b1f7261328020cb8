using Brassmoor.Game;
using Brassmoor.Model;
using Brassmoor.Preview;

namespace Brassmoor.Tests.Startup;

/// <summary>An error can come at any moment. Nothing of the game may then remain in front of its dialog.</summary>
public sealed class ErrorTests() : MapTest(Players.WithGadgets(16))
{
    [Fact]
    public void The_player_can_quit_after_an_error_in_a_lesson()
    {
        ClearQueue();
        Game.TutorialManager.ActivateNew(FlowTaskKind.UnlockItemWorld1Coins);
        Wait(3);
        Assert.NotNull(Town.Tutorials.ForcedClickButton);
        Fail();
        Assert.True(PageWalk.All(Town.GUI.TopDialog!).OfType<GreenButton>().Single().IsTappable);
    }

    [Fact]
    public void Gems_that_are_flying_disappear_when_an_error_is_shown()
    {
        ClearQueue();
        Town.CreateGemFlyouts(20, default, totalDuration: 1.5f, totalValue: 20);
        Wait(0.5f);
        Fail();
        Assert.Empty(Town.Pools.GemFlyout.Taken);
    }

    [Fact]
    public void The_player_is_not_asked_to_wait_for_the_cloud_any_more_after_an_error()
    {
        ClearQueue();
        Town.LoadFromCloud(new() { metadata = new() { user_guid = "another player" } });
        Wait(1);
        var request = PageWalk.All(Town).OfType<Connecting>().Single();
        Assert.True(request.IsActive);
        Fail();
        Assert.False(request.IsActive);
    }

    void Fail()
    {
        Town.HandleException(new InvalidOperationException("A fault that nobody has caught"));
        Wait(0.1f);
        Assert.IsType<TragicErrorDialogScript>(Town.GUI.TopDialog);
    }
}
