namespace Brassmoor.Preview;

/// <summary>Three sheets over each other: a tap on a banner brings its sheet up, and sends those above it down.</summary>
sealed class SheetsPage : Page, IUISheetController
{
    readonly ColouredSheet[] sheets = 
    [
        new(0, "Travel", SpriteManager.map, Ramp.Sky), new(1, "Rewards", SpriteManager.trophy, Ramp.Berry), new(2, "Store", SpriteManager.store, Ramp.Tomato),
    ];

    public SheetsPage() => Children = [new Flat { Tint = Colour.Hex(0xB6D894) }, .. sheets];

    public float PanelHeight => Height;

    public float GetYOffsetForPlace(int place) => 120 + (place * (UISheet.BannerHeight - 60));

    public void ActivateUISheet(UISheet sheet) => sheet.CurrentPlace = sheet.Place;

    public void DeactivateUISheet(UISheet sheet) => sheet.CurrentPlace = -1;

    public void HandleBannerTap(UISheet sheet)
    {
        var moves = new Sequence();
        foreach (var other in sheets) moves.Join(other.Place <= sheet.Place ? other.MoveToTop(animate: true) : other.MoveToBottom(animate: true));
        Motion.Play(moves);
    }

    public void HandleBottomButtonTap(UISheet sheet) => Motion.Play(sheet.MoveOffScreen(animate: true));

    protected override void Opened()
    {
        foreach (var sheet in sheets)
        {
            sheet.Controller = this;
            sheet.MoveOffScreen(animate: false);
        }
        HandleBannerTap(sheets[1]);
    }

    sealed class ColouredSheet : UISheet
    {
        public ColouredSheet(int index, string name, Picture icon, Ramp ramp) : base(name, icon, ramp, "Go!")
        {
            Place = index;
            Rows.Box = Box.Row(2400);
            for (var i = 0; i < 8; i++) Rows.Add(new RowTile { Box = Box.Row(270, 30 + (i * 300)) with { SizeDelta = new(-100, 270) } });
        }

        public override int Place { get; }

        protected override float OffsetMinY => Place < 2 ? BannerHeight : 0;
    }
}
