using Brassmoor.Game;
using Brassmoor.Model;

namespace Brassmoor.Tests;

public sealed class LaunchTests
{
    [Fact]
    public void A_save_with_which_the_game_cannot_come_up_is_told_and_not_waited_for()
    {
        var launch = new LaunchScript(new() { Content = new FailsOnce() }, new());
        using var stage = new Stage(launch);
        stage.Play(0.5f);
        Assert.NotNull(launch.Town?.GUI.Open<TragicErrorDialogScript>());
        Assert.False(launch.Town.Game.Outside.isStartupComplete);
    }

    sealed class FailsOnce : IContent
    {
        bool hasFailed;

        string? IContent.Text(string bundle, string path) => hasFailed || !(hasFailed = true) ? null : throw new InvalidDataException(path);
    }
}
