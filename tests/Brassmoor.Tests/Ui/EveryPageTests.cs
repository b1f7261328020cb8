using Brassmoor.Model;
using Brassmoor.Preview;

namespace Brassmoor.Tests.Ui;

[Collection("Language")]
[Trait("Speed", "Slow")]
public sealed class EveryPageTests : IDisposable
{
    public static TheoryData<string> Languages => new(Loc.languageConfigurations.Select(language => language.code));

    [Theory]
    [MemberData(nameof(Languages))]
    public void Every_page_can_be_tapped_all_over(string language)
    {
        Loc.SetLanguage(language);
        Logger.Separate();
        var pages = Pages.All.Where(page => language == "en" || !page.Key.StartsWith("scene ")); // they are played on stages that have pages of their own
        var faults = pages.AsParallel().SelectMany(page => PageWalk.Faults(page.Value).Select(fault => $"{page.Key}: {fault}")).ToList();
        faults.AddRange(Logger.Reports.Where(report => !PageWalk.IsMissingTranslation(report.Text)).Select(report => $"{report.Text} ({report.Details})"));
        if (faults.Count > 0)
            Assert.Fail(string.Join("\n", faults));
    }

    public void Dispose() => Loc.SetLanguage("en");
}
