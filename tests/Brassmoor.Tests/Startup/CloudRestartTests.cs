using Brassmoor.Engine;
using Brassmoor.Game;
using Brassmoor.Model;
using Brassmoor.Preview;

namespace Brassmoor.Tests.Startup;

public sealed class CloudRestartTests() : MapTest(Players.At(16))
{
    [Fact]
    public void The_screen_stays_dark_while_a_saved_game_from_the_cloud_replaces_the_present_one()
    {
        ClearQueue();
        Town.LoadFromCloud(new() { metadata = new() { user_guid = "another player" } });
        Wait(1);
        var screen = Town.Screen!;
        var darkness = Town.GUI.BlockAllTouchesMask.Tint;
        var movement = Town.Motion.Play(Town.Map.MoveXTo(0, 10));
        ((IAudience)Town).HandlePlayerReplaced();
        Wait(0.1f);

        var next = (GameScript)screen.Owner!;
        Assert.NotSame(Town, next);
        Assert.Equal(1, next.GUI.BlockAllTouchesMask.Alpha);
        Assert.Equal(darkness, next.GUI.BlockAllTouchesMask.Tint);

        // The old game neither moves nor waits for the cloud any more.
        Assert.False(movement.IsAlive());
        Assert.False(Town.IsSwitchingFocus);
    }
}
