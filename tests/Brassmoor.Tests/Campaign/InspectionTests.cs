using System.Runtime.CompilerServices;
using Brassmoor.Campaign;

namespace Brassmoor.Tests.Campaign;

[Trait("Speed", "Slow")]
public sealed class InspectionTests : IDisposable
{
    readonly TemporaryFolder design = new();

    /// <summary>One slip of a designer's hand, and where it is noticed.</summary>
    [Theory]
    [InlineData("world1/area 2 Toffee Hill.md", "| 2.ach.5 ", "| 2.ach.50 ", "area 2 Toffee Hill.md", "'2.ach.5'")]
    [InlineData("world1/area 2 Toffee Hill.md", "| 350 levels ", "| 9350 levels ", "area 2 Toffee Hill.md", "never reached")]
    [InlineData("world1/area 2 Toffee Hill.md", "| 2.ach.3 ", "| 2.ach.1 ", "area 2 Toffee Hill.md", "exists twice")]
    [InlineData("world1/area 3 Copper Corner.md", "|      23 |", "|      24 |", "area 3 Copper Corner.md", "the stages 15 to 23")]
    [InlineData("world1/area 1 Penny Green.md", "all energy + 5 min ", "all coins x 2 ", "area 1 Penny Green.md", "brings robots")]
    [InlineData("world1/lab.md", "| Sock Laundry ", "| Taco Truck ", "lab.md", "Sock Laundry stands in 0 rows")]
    [InlineData("world1/lab.md", "| 100 200 300 ", "| 100 150 200 ", "lab.md", "step 2 of 'taprushimpact' changes nothing")]
    [InlineData("events/frost/event.md", "g:20 ", "sc:20", "event.md", "over by then")]
    [InlineData("events/frost/event.md", "| 2 achievements ", "| 99 achievements ", "event.md", "and there are")]
    [InlineData("events/frost/area 1 The Ice.md", "| lt:2 ", "| lt:1 ", "event.md", "track 2 of its lab opens 2 times")]
    [InlineData("events/frost/area 1 The Ice.md", "| lt:2 ", "| lt:1 ", "event.md", "track 3 of its lab opens 0 times")]
    [InlineData("tutorialworld/area 1 Moustache Laboratories.md", "  1000 |", "    10 |", "area 1 Moustache Laboratories.md", "the coin warp")]
    public void A_slip_is_found_and_its_place_is_named(string page, string right, string wrong, string place, string fault)
    {
        Copy(Path.Combine(SourceFolder(), "../../../content"));
        var file = design[page];
        var text = File.ReadAllText(file);
        Assert.Contains(right, text);
        using (var writer = File.CreateText(file))
            writer.Write(text.Replace(right, wrong));

        Assert.Contains(Inspection.Faults(new Bundles(design.FullPath)), found => found.Message.Contains(place) && found.Message.Contains(fault));
    }

    public void Dispose() => design.Dispose();

    void Copy(string content)
    {
        foreach (var world in Directory.GetDirectories(content, "*world*").Concat(Directory.GetDirectories(Path.Combine(content, "events"))))
        {
            var name = Path.GetRelativePath(content, world);
            Directory.CreateDirectory(design[name]);
            foreach (var page in Directory.GetFiles(world))
                File.Copy(page, design[Path.Combine(name, Path.GetFileName(page))]);
        }
    }

    static string SourceFolder([CallerFilePath] string file = "") => Path.GetDirectoryName(file)!;
}
