using Brassmoor.Backend;
using Brassmoor.Engine;
using Brassmoor.Game;

namespace Brassmoor.Tests.LiveOps;

[Trait("Speed", "Slow")]
public sealed class EventPauseTests : IDisposable
{
    readonly EventGame game = new();
    readonly Screen screen = new(fault => throw fault);
    readonly GameScript town;

    public EventPauseTests()
    {
        game.Join();
        screen.Root.Add(town = new(game.Game));
        town.CompleteLaunch();
        Wait(2);
        town.SwitchFocusToWorld(game.World);
        Wait(6);
    }

    public void Dispose()
    {
        screen.Root.IsActive = false;
        game.Dispose();
    }

    [Fact]
    public void The_player_is_told_that_the_event_waits_for_the_server_until_it_goes_on()
    {
        Assert.Null(town.GUI.Open<PleaseWaitDialogScript>());
        game.Server.Misbehaviour = Misbehaviour.Parse("status 503; only event_data");
        Wait(90);
        Assert.Equal(PleaseWaitType.CantSaveData, town.GUI.Open<PleaseWaitDialogScript>()?.WaitType);
        game.Server.Misbehaviour = new();
        Wait(8);
        Assert.Null(town.GUI.Open<PleaseWaitDialogScript>());
        Assert.False(game.World.isPaused);
    }

    void Wait(float seconds)
    {
        for (var time = 0f; time < seconds; time += 1 / 20f)
            screen.Frame(1 / 20f);
    }
}
