using System.Numerics;
using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>
/// The store: offers first, then what it always has, three in a row. Its rows are built once and show what the chosen tab sells.
/// </summary>
public sealed partial class Store3DialogScript : SheetDialogScript
{
    const string Song = "store";

    const float KeeperHeight = 560;

    readonly SheetTabs tabs;
    readonly List<StoreCardOffer> offerCards = [];
    readonly List<StoreRow> rows = [];
    readonly List<SectionTitle> titles = [];

    /// <summary>Where few things are for sale, somebody who loves coins stands behind the counter.</summary>
    readonly Image keeper = new(SpriteManager.zuvivStanding);

    /// <summary>Ribbons reach above their cards.</summary>
    readonly Node air = new() { Box = Box.Row(0) };

    /// <summary>While there are no offers, a closed chest says why.</summary>
    readonly NoOffers noOffers = new();

    StoreGoods? goods;
    int offerCount, rowCount, titleCount;
    Sequence? arrival;
    (int, ZvConnectionState) built;

    public Store3DialogScript() : base("Gems", showsGems: true)
    {
        Foot = tabs = new(
            tab => ShowTab((StoreTab)tab),
            (SpriteManager.achievement, "Featured"), (SpriteManager.gem, "Gems"), (SpriteManager.timeWarps[1], "Warps"),
            (SpriteManager.speedBoosts[1], "Boosts"), (SpriteManager.goldBag, "Extras"));
        keeper.Box = Box.At(new(0.5f, 0), KeeperHeight, KeeperHeight, 0, Foot.Height + (KeeperHeight / 2) - 40);
        Insert(ScrollRect.Index, keeper);
    }

    /// <summary>The tab that it shows.</summary>
    public StoreTab Tab { get; private set; }

    /// <summary>The cards that it shows, from the top.</summary>
    public IEnumerable<StoreCard> Cards => rows.Take(rowCount).SelectMany(row => row.Cards).Where(card => card.IsActive);

    public BouncyButton ButtonOf(StoreTab tab) => tabs.ButtonOf((int)tab);

    /// <summary>Scrolls until a card can be seen whole.</summary>
    public void Reveal(Node card) => ScrollRect.Reveal(card);

    /// <summary>Opens it at a tab, or turns to that when it is open.</summary>
    public void ActivateDialog(StoreTab tab)
    {
        if (IsOpen && tab == Tab)
            return;
        if (!IsOpen)
            this.Town.Game.StoreConfig.RefreshActiveOffers();
        tabs.Choose((int)tab);
        if (!IsOpen)
            ActivateDialog();
    }

    /// <summary>The offers that it shows, from the top.</summary>
    public IEnumerable<StoreCardOffer> OfferCards => offerCards.Take(offerCount);

    protected override void Enabled() => this.Town.Audio.PlayMusicForRoom(Song);

    protected override void Disabled()
    {
        arrival.KillIfNecessary(autoComplete: true);
        this.Town.Audio.PlayMusicForRoom(null);
    }

    /// <summary>Offers come and go while it is open.</summary>
    protected override void LateFrame(float seconds)
    {
        var game = this.Town.Game;
        if (built != (game.StoreConfig.Revision, game.ZvConnection.Status))
            Build();
        keeper.IsActive = ScrollRect.Height - Rows.Height > KeeperHeight - 60;
    }

    void ShowTab(StoreTab tab)
    {
        Tab = tab;
        Build();
        ScrollRect.Rewind();
        if (IsOpen)
            Present();
    }

    /// <summary>One shelf after the other jumps into its place.</summary>
    void Present()
    {
        arrival.KillIfNecessary(autoComplete: true);
        arrival = new();
        var start = 0f;
        foreach (var row in Rows.Children)
            if (row.IsActive)
            {
                row.Scale = new(0.88f);
                arrival.Insert(start, row.ScaleTo(Vector2.One, Beat.Half, Ease.OutBack));
                start += Beat.Eighth;
            }
        Motion.Play(arrival);
    }
}
