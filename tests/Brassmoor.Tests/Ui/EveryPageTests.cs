using Brassmoor.Model;
using Brassmoor.Preview;

namespace Brassmoor.Tests.Ui;

[Collection("Language")]
[Trait("Speed", "Slow")]
public sealed class EveryPageTests : IDisposable
{
    public static TheoryData<string> Languages => new(Loc.languageConfigurations.Select(language => language.code));

    [Fact]
    public void Every_page_can_be_tapped_all_over() => AssertFaultless(Pages.All, PageWalk.Faults);

    /// <summary>What a tap does is the same in all languages. How long the words are is not.</summary>
    [Theory]
    [MemberData(nameof(Languages))]
    public void Every_page_has_room_for_the_words_of_each_language(string language)
    {
        Loc.SetLanguage(language);
        AssertFaultless(Pages.All.Where(page => !page.Key.StartsWith("scene ")), PageWalk.FaultsOfOpening); // they are played on stages that have pages of their own
    }

    static void AssertFaultless(IEnumerable<KeyValuePair<string, Func<Page>>> pages, Func<Func<Page>, IEnumerable<string>> faultsOf)
    {
        Logger.Separate();
        var faults = pages.AsParallel().SelectMany(page => faultsOf(page.Value).Select(fault => $"{page.Key}: {fault}")).ToList();
        faults.AddRange(Logger.Reports.Where(report => !PageWalk.IsMissingTranslation(report.Text)).Select(report => $"{report.Text} ({report.Details})"));
        if (faults.Count > 0)
            Assert.Fail(string.Join("\n", faults));
    }

    public void Dispose() => Loc.SetLanguage("en");
}
