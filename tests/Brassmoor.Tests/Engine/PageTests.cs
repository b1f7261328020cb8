using Brassmoor.Engine;
using Brassmoor.Preview;

namespace Brassmoor.Tests.Engine;

[Trait("Speed", "Slow")]
public class PageTests
{
    public static TheoryData<string> Names => new(Pages.All.Keys);

    [Theory]
    [MemberData(nameof(Names))]
    public void Every_page_draws_the_same_pixels_on_every_run(string name)
    {
        using var first = new Shot(360, 640, 0.5f).Take(Pages.All[name]());
        using var second = new Shot(360, 640, 0.5f).Take(Pages.All[name]());

        Assert.Equal(first.PeekPixels().GetPixelSpan(), second.PeekPixels().GetPixelSpan());
    }
}
