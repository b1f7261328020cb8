using Brassmoor.Backend;
using Brassmoor.Model;

namespace Brassmoor.Preview;

/// <summary>The live events: their countries, and the dialog in everything that its main button can say.</summary>
static class EventPages
{
    public static IEnumerable<KeyValuePair<string, Func<Page>>> All() => new Dictionary<string, Func<Page>>
    {
        ["live events: check back soon"] = () => Dialog(new("frost", NotMadeYet)),
        ["live events: download"] = () => Dialog(new("frost")),
        ["live events: start run"] = () => Dialog(new EventVisitor("frost").Download()),
        ["live events: warp"] = () => Dialog(new EventVisitor("frost").Join()),
        ["live events: go home"] = () => Dialog(new EventVisitor("frost").Visit()),
        ["live events: rewards"] = () => Dialog(new EventVisitor("frost").Download(), dialog => dialog.ShowRewards()),
        ["map, live event"] = () => new MapPage(new EventVisitor("frost").Game),
        ["live events: run over"] = () => Ended(new EventVisitor("frost").Visit(3).Wait(7)),
    }.Concat(Countries());

    static IEnumerable<KeyValuePair<string, Func<Page>>> Countries() =>
        from code in new[] { "frost", "trucks", "moor" }
        from page in new (string, Func<Page>)[]
        {
            ($"{code}: poster", () => Dialog(new EventVisitor(code).Download())),
            ($"{code}: map", () => new MapPage(new EventVisitor(code).Visit(3).Game)),
            ($"{code}: street", () => new StagePage(new EventVisitor(code).Visit(4).Game, StagePage.Play)),
        }
        select KeyValuePair.Create(page.Item1, page.Item2);

    static LiveEvent NotMadeYet(LiveEvent what) => what with { Version = "" };

    static OpenDialogPage Dialog(EventVisitor visitor, Action<LiveEventsDialogScript>? then = null) => new(gui =>
    {
        var dialog = gui.Dialog<LiveEventsDialogScript>();
        dialog.ActivateDialog(visitor.Window);
        if (then != null)
            gui.Motion.Play(new Sequence().Wait(Beat.One).Append(() => then(dialog)));
    }, visitor.Game);

    static OpenDialogPage Ended(EventVisitor visitor) => new(gui => gui.Dialog<EventEndedDialogScript>().ActivateDialog(visitor.Window.World!), visitor.Game);
}
