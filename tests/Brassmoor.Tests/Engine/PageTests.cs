using Brassmoor.Engine;
using Brassmoor.Preview;

namespace Brassmoor.Tests.Engine;

[Collection("Language")]
[Trait("Speed", "Slow")]
public class PageTests
{
    [Fact]
    public void Every_page_draws_the_same_pixels_on_every_run()
    {
        var changing = Pages.All.AsParallel().Where(page => !Draw(page.Value).SequenceEqual(Draw(page.Value))).Select(page => page.Key).Order().ToList();
        Assert.True(changing.Count == 0, $"Drawn otherwise the second time: {string.Join(", ", changing)}");
    }

    static byte[] Draw(Func<Page> page)
    {
        using var image = new Shot(360, 640, 0.5f).Take(page());
        return image.PeekPixels().GetPixelSpan().ToArray();
    }
}
