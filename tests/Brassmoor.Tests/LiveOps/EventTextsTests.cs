using Brassmoor.Model;

namespace Brassmoor.Tests.LiveOps;

[Collection("Language")]
public sealed class EventTextsTests : IDisposable
{
    readonly EventGame game = new(hours: 1);

    public void Dispose()
    {
        game.Dispose();
        Loc.SetLanguage("en");
    }

    /// <summary>It brought its texts along, and the player still has its results before him.</summary>
    [Fact]
    public void An_event_that_is_over_keeps_its_language()
    {
        Loc.SetLanguage("de");
        var window = game.Join().Window;
        var name = window.Name;
        game.Wait(2 * 3600, step: 10);
        Assert.True(window is { HasEnded: true, World.IsInFocus: true });
        Assert.Equal(name, window.Name);
    }
}
