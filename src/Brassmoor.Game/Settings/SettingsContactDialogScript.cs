using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The ways to the makers: mails, and their pages in the web.</summary>
sealed class SettingsContactDialogScript : Node
{
    const float ButtonsHeight = 176, LinkHeight = 146, Gap = 20;

    readonly List<Link> links;

    public SettingsContactDialogScript()
    {
        Box = Box.Row(ButtonsHeight + (3 * (LinkHeight + Gap)));
        links = [new("Privacy:", "/privacy/"), new("Terms:", "/terms/"), new("Credits:", "/team/")];
        Children =
        [
            new Row(ButtonsHeight, gap: 28)
            {
                Children = [new BlueButton("Support", () => this.Town.SendSupportEmail()),
                    new BlueButton("Send Feedback", () => this.Town.SendFeedbackEmail()),
                    new BlueButton("Rate Us", () => this.Town.RateGame())],
            },
            .. links,
        ];
        for (var i = 0; i < links.Count; i++)
            links[i].Box = Box.Row(LinkHeight, ButtonsHeight + Gap + (i * (LinkHeight + Gap)));
    }

    protected override void Enabled() => links.ForEach(link => link.ShowAddress());

    /// <summary>A page of the makers, with its address on the button that opens it.</summary>
    sealed class Link : RowTile
    {
        readonly string path;
        readonly BlueButton button;

        public Link(LocText name, string path)
        {
            this.path = path;
            Children =
            [
                new Label(Type.Name) { Text = name, Align = Align.Left, Wraps = false, Box = Box.UpperLeft(44, 20, 330, 90) },
                button = new(default, Open) { Box = Box.At(new(1, 0.5f), 650, 108, -356, 4) },
            ];
            (button.Caption.LetterSize, button.Caption.Wraps) = (50, false);
        }

        string Address => this.Town.Game.Surroundings.Settings.website + path;

        public void ShowAddress() => button.Caption.Plain = new Uri(Address) is var uri ? uri.Host + uri.AbsolutePath.TrimEnd('/') : "";

        void Open() => Screen!.OpenLink(Address);
    }
}
