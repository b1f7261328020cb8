using Brassmoor.Desktop;
using Brassmoor.Engine;

namespace Brassmoor.Tests.Desktop;

public sealed class PlayerOptionsTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Options_are_kept_and_a_damaged_file_is_set_aside()
    {
        new PlayerOptions { Drawing = Drawing.Processor, Window = new(1, 2, 300, 400) }.Write(folder);
        var options = PlayerOptions.Read(folder);
        Assert.Equal((Drawing.Processor, new WindowPlace(1, 2, 300, 400)), (options.Drawing, options.Window));

        var file = Path.Combine(folder, "options.json");
        File.AppendAllText(file, "oops");
        Assert.Null(PlayerOptions.Read(folder).Window);
        Assert.EndsWith("oops", File.ReadAllText(file + ".damaged"));
    }
}
