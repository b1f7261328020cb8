using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>A list of things with their explanations: what a purchase contains, or how something is played.</summary>
public sealed class DynamicDialogScript : BaseDialogScript
{
    /// <summary>Room for the outlines of the rows, which the list would cut off.</summary>
    const float Edge = 10;

    const float RowGap = 28, TopAndBottom = 240;

    readonly Ribbon textTitle;
    readonly ScrollView scrollRect;
    readonly Node content = new() { Box = Box.Row(0) };

    public DynamicDialogScript()
    {
        MaskTouchCallsClose = true;
        Content = [textTitle = new(""), scrollRect = new(content), new CloseButton(CloseButtonClick)];
    }

    /// <summary>What the player gets.</summary>
    public void ActivateDialog(IEnumerable<Reward> rewards, Node? pivotPoint = null)
    {
        foreach (var reward in rewards) Row().SetTo(reward);
        Open("You'll get:", pivotPoint);
    }

    public void ActivateDialog_StoryModeHelp(Node? pivotPoint = null)
    {
        Row().SetTo(SpriteManager.upgradeArrow, "Grow Your Dideda", "Keep leveling up to unlock new stages, empires, and chapters!");
        Row().SetTo(SpriteManager.offline, "Play Offline", "Story mode can be played even without an internet connection!");
        Row().SetTo(SpriteManager.storybook, "Discover the Story",
            new("Can you and %1 stop the evil %2?", SettingsConfig.NarratorName, this.Town.Game.WorldManager.World1.BossName));
        Open("Story Mode", pivotPoint);
    }

    public void ActivateDialog_LiveEventsHelp(Node? pivotPoint = null)
    {
        Row().SetTo(SpriteManager.clock, "Limited Time Content", "Get as far as you can before each Live Event ends!");
        Row().SetTo(SpriteManager.zoneBoost, "Bonuses", "Collect achievements and lab research to progress even further!");
        Row().SetTo(SpriteManager.boostPackLarge, "Rewards", "Your rank and achievements earn rewards once the live event is over!");
        Open("Live Events", pivotPoint);
    }

    /// <summary>What stays when an area is played again.</summary>
    public void ActivateDialog_ReplaysHelp(Node? pivotPoint = null)
    {
        var world = this.Town.Game.Outside.worldInFocus ?? this.Town.Game.WorldManager.World1;
        var laboratory = world.Find($"/shopUpgrader/{Math.Max(1, world.lab?.NumTracksUnlocked ?? 0)}.png");
        Row().SetTo(SpriteManager.trophy, "Replay Didedas", "You can replay each Dideda with permanent upgrades to improve your best times!");
        Row().SetTo(SpriteManager.achievement, "Achievements", "Achievements are permanent! Collect them in any run and they'll help you even in future runs.");
        Row().SetTo(laboratory ?? SpriteManager.lab, "Lab Research", "Lab research is permanent! Improvements to shops will last forever, including in future runs.");
        Open("More Info", pivotPoint);
    }

    PanelImageTitleBody Row() => this.Town.Pools.PanelImageTitleBody.Get(content);

    void Open(LocText title, Node? pivotPoint)
    {
        textTitle.Title = title;
        LayOut();
        ActivateDialog(pivotPoint);
    }

    /// <summary>It grows with its rows as far as the screen allows, and only then scrolls.</summary>
    void LayOut()
    {
        var layout = new LayoutTool(Edge, Edge - RowGap);
        foreach (var row in content.Children) layout.SetY(row, row.Height + RowGap);
        content.Box = Box.Row(layout.CurrentHeight);
        var room = Screen!.CanvasHeight - TopAndBottom - EmptyHeight;
        scrollRect.Box = Box.Row(Math.Min(layout.CurrentHeight, room));
        scrollRect.IsVertical = layout.CurrentHeight > room;
        scrollRect.Stop();
    }

    protected internal override void DoneAnimatingOut()
    {
        while (content.Children is [PanelImageTitleBody row, ..]) this.Town.Pools.PanelImageTitleBody.Return(row);
    }
}
