using System.Reflection;
using Brassmoor.Engine;
using Brassmoor.Game;
using Brassmoor.Model;
using Brassmoor.Preview;

namespace Brassmoor.Tests.Ui;

/// <summary>Opens a page, taps everything on it and all that comes up, closes what is open, and writes down what was wrong.</summary>
sealed class PageWalk
{
    const int MostTaps = 60, LongestShow = 15;

    readonly SortedSet<string> faults;
    readonly HashSet<string> tapped;
    readonly Screen screen;
    string lastTap = "opening it";

    PageWalk(Page page, SortedSet<string> faults, HashSet<string> tapped)
    {
        (this.faults, this.tapped) = (faults, tapped);
        screen = new(fault => Blame(fault.ToString()));
        screen.Resize(720, 1080); // no canvas is lower
        screen.Root.Add(page);
    }

    GameScript Town => (GameScript)screen.Owner!;

    /// <summary>What closes a dialog hides its other buttons: so the page is opened anew as long as something is left to tap.</summary>
    public static IReadOnlyCollection<string> Faults(Func<Page> page)
    {
        var (faults, tapped) = (new SortedSet<string>(), new HashSet<string>());
        while (new PageWalk(page(), faults, tapped).TapsSomething() && tapped.Count < MostTaps)
        {
        }
        return faults;
    }

    /// <summary>Only opens it and reads: what is wrong there in one language and not in another is a text without room.</summary>
    public static IReadOnlyCollection<string> FaultsOfOpening(Func<Page> page)
    {
        var faults = new SortedSet<string>();
        new PageWalk(page(), faults, []).Play(1.5f, step: 0.1f);
        return faults;
    }

    /// <summary>Whether all is translated is asked elsewhere.</summary>
    public static bool IsMissingTranslation(string report) => report == "Localization key not found";

    bool TapsSomething()
    {
        Play(1.5f);
        var before = tapped.Count;
        while (!screen.IsClosed && tapped.Count < MostTaps && Next() is { } node)
            Tap(node);
        if (!screen.IsClosed)
            Close();
        return tapped.Count > before;
    }

    void Play(float seconds, float step = 1 / 20f)
    {
        for (var time = 0f; time < seconds; time += step)
            screen.Frame(step);
        Look();
        foreach (var report in Town.Game.Server.queuedGenericMessages
            .Where(report => !IsMissingTranslation(report.message) && report.message != CheatsScript.Refusal))
            Blame($"{report.message} ({report.details["details"]})");
        Town.Game.Server.queuedGenericMessages.Clear();
    }

    /// <summary>The first thing not yet tapped that a finger can reach. The language belongs to all the pages that are open.</summary>
    Node? Next() => All(screen.Root)
        .FirstOrDefault(node => node is IPressable and not (MaskScript or LanguageDialogScript.PanelLanguageScript) && !tapped.Contains(KeyOf(node))
            && IsReachable(node));

    bool IsReachable(Node node)
    {
        for (var under = screen.NodeAt(node.WorldPoint(new(0.5f))); under != null; under = under.Parent)
            if (under is IPressable)
                return under == node;
        return false;
    }

    void Tap(Node node)
    {
        tapped.Add(KeyOf(node));
        lastTap = $"tapping {node.Path}";
        var pixel = screen.ToPixel(node.WorldPoint(new(0.5f)));
        screen.PointerMove(pixel.X, pixel.Y);
        screen.PointerDown(pixel.X, pixel.Y);
        screen.Frame(1 / 20f);
        screen.PointerUp(pixel.X, pixel.Y);
        Play(0.8f);
    }

    void Close()
    {
        lastTap = "closing it";
        Town.GUI.DisableAllDialogs();
        Play(4); // whatever flies has landed by then
        for (var seconds = 0; seconds < LongestShow && Town.GUI.IsCurrentlyBlockingTouches; seconds++)
            Play(1);
        if (Town.Game.CloudLoadService.IsCloudLoading)
            return; // it stays dark until a server answers, and here is none
        foreach (var source in Town.GUI.BlockingSources)
            Blame($"touches are still blocked by {source}");
        foreach (var pool in typeof(PoolManager).GetFields())
            foreach (var node in ((IPool)pool.GetValue(Town.Pools)!).Taken)
                if (!node.IsRunning)
                    Blame($"{node.Name} is not on the screen and not in its pool {pool.Name}");
    }

    /// <summary>The same for the same node of the next walk.</summary>
    static string KeyOf(Node node) => node.Parent == null ? "" : $"{KeyOf(node.Parent)}/{node.Index}{node.Name}";

    /// <summary>Looks for texts that leave their boxes, and dialogs that leave the screen.</summary>
    void Look()
    {
        foreach (var text in All(screen.Root).OfType<TextNode>())
            if (text.IsTooLong)
                Blame($"no room for \"{text.Plain}\" in {text.Path}");
        foreach (var dialog in Town.GUI.ActiveDialogs)
            if (dialog.Height > screen.CanvasHeight)
                Blame($"{dialog.Name} is {dialog.Height:F0} high and the screen only {screen.CanvasHeight:F0}");
    }

    /// <summary>All that runs and is not hidden, from a node down.</summary>
    public static IEnumerable<Node> All(Node node) => node.Children.Where(child => child.IsRunning && !child.Pose.IsHidden).SelectMany(All).Prepend(node);

    void Blame(string fault) => faults.Add($"{fault}, after {lastTap}");
}
