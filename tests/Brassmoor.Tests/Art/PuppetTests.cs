using Brassmoor.Engine;
using Brassmoor.Game;
using SkiaSharp;

namespace Brassmoor.Tests;

public class PuppetTests
{
    public static TheoryData<string> Buildings => [.. ShopPictures.Buildings.Select(building => building.Name)];

    /// <summary>Taken apart, a drawing loses nothing and nothing changes its place.</summary>
    [Theory, MemberData(nameof(Buildings))]
    public void A_building_at_rest_looks_like_its_picture(string name)
    {
        var art = ShopPictures.Buildings.Single(building => building.Name == name).Art;
        var whole = Draw(new Image(Pictures.Find(name.Split('/')[0], $"/shops/{name.Split('/')[1]}_bounce")) { Box = ShopPictures.Overhanging });
        var parts = Draw(new Puppet(name, art));
        Assert.InRange(whole.Zip(parts).Max(spot => Math.Abs(spot.First - spot.Second)), 0, 36);
    }

    /// <summary>The lightness of spots large enough to hide half a pixel.</summary>
    static int[] Draw(Node node)
    {
        var screen = new Screen(fault => throw fault);
        screen.Resize(370, 555);
        screen.Root.Add(new Node { Box = Box.Centre(1440, 1440), Children = [node] });
        using var bitmap = new SKBitmap(370, 555);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.White);
        screen.Frame(0);
        screen.Frame(1);
        screen.Draw(canvas);
        using var spots = bitmap.Resize(new SKSizeI(37, 55), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return [.. spots.Pixels.Select(spot => (spot.Red + spot.Green + spot.Blue) / 3)];
    }
}
