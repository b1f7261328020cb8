using Brassmoor.Engine;
using Brassmoor.Preview;
using SkiaSharp;

namespace Brassmoor.Tests.Engine;

[Trait("Speed", "Slow")]
public class PageTests
{
    const int Width = 360, Height = 640;

    /// <summary>Images that are scaled or turned are placed to a sixteenth of a pixel each way, counted from the edge of the part.</summary>
    const int Invisible = 2 * 255 / 16;

    [Fact]
    public void Every_page_draws_the_same_pixels_on_every_run()
    {
        var changing = Pages.All.AsParallel().Where(page => !Draw(page.Value).SequenceEqual(Draw(page.Value))).Select(page => page.Key).Order().ToList();
        Assert.True(changing.Count == 0, $"Drawn otherwise the second time: {string.Join(", ", changing)}");
    }

    /// <summary>Where only what has changed is drawn, nothing old may be left.</summary>
    [Fact]
    public void Every_page_looks_the_same_drawn_in_parts_and_in_full()
    {
        var faults = Pages.All.AsParallel().Select(page => $"{page.Key}: {DifferenceInParts(page.Value)}").Where(fault => !fault.EndsWith(": "))
            .Order().ToList();
        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    static byte[] Draw(Func<Page> page)
    {
        using var image = new Shot(Width, Height, 0.5f).Take(page());
        return image.PeekPixels().GetPixelSpan().ToArray();
    }

    /// <summary>Plays a page drawn in parts, stops now and then, and draws what is seen in full beside it.</summary>
    static string? DifferenceInParts(Func<Page> page)
    {
        var screen = new Screen(static _ => { });
        screen.Resize(Width, Height);
        screen.Root.Add(page());
        using SKSurface inParts = SKSurface.Create(new SKImageInfo(Width, Height)), inFull = SKSurface.Create(new SKImageInfo(Width, Height));
        using var damage = new Damage();
        for (var frame = 1; frame <= 60; frame++)
        {
            DrawParts(1 / 30f);
            if (frame % 6 != 0)
                continue;
            DrawParts(0);
            if (DrawParts(0))
                continue; // a clock has moved on
            inFull.Canvas.Clear();
            screen.Draw(inFull.Canvas);
            if (Difference(inParts, inFull) is { } difference)
                return $"frame {frame}: {difference}";
        }
        return null;

        bool DrawParts(float seconds)
        {
            if (!screen.Frame(seconds))
                return false;
            screen.FindDamage(damage);
            inParts.Canvas.Save();
            inParts.Canvas.ClipRegion(damage.Region);
            inParts.Canvas.Clear();
            screen.Draw(inParts.Canvas, damage);
            inParts.Canvas.Restore();
            return true;
        }
    }

    static string? Difference(SKSurface one, SKSurface other)
    {
        using SKPixmap a = one.PeekPixels(), b = other.PeekPixels();
        ReadOnlySpan<byte> first = a.GetPixelSpan(), second = b.GetPixelSpan();
        for (var i = 0; i < first.Length; i++)
            if (Math.Abs(first[i] - second[i]) > Invisible)
                return $"{first[i]} and {second[i]} at {i / 4 % Width}, {i / 4 / Width}";
        return null;
    }
}
