using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>A row that explains something: a picture, a name and a few words.</summary>
public sealed class PanelImageTitleBody : RowTile
{
    const float RowHeight = 312, BodyHeight = 176, LargestBody = 54;

    readonly Image image;
    readonly Label textTitle, textBody;

    public PanelImageTitleBody()
    {
        Box = Box.Row(RowHeight) with { SizeDelta = new(-20, RowHeight) };
        Children =
        [
            image = new() { Box = Box.UpperLeft(28, 30, 244, 244), KeepsAspect = true },
            textTitle = new(Type.Name) { Align = Align.Left, Wraps = false },
            textBody = new(Type.Body) { Align = Align.Left, VerticalAlign = VerticalAlign.Top },
        ];
        Place(0);
    }

    public void SetTo(Picture picture, LocText title, LocText body)
    {
        image.Picture = picture;
        (textTitle.Text, textBody.Text, textBody.LetterSize) = (title, body, LargestBody);
        Place(0);
    }

    /// <summary>The letter size at which its words fit. Rows of one list share the smallest; few words move to the middle.</summary>
    public float BodySize
    {
        get => textBody.ShownSize;
        set
        {
            textBody.LetterSize = value;
            Place(Math.Max(0, BodyHeight - textBody.PreferredHeight) / 2);
        }
    }

    void Place(float down) => (textTitle.Box, textBody.Box) = (Column(30 + down, 76), Column(108 + down, BodyHeight - down));

    public void SetTo(Reward reward) =>
        SetTo(RewardPictures.Of(reward), LocText.Verbatim(reward.NameWithCount(withColor: true)), LocText.Verbatim(reward.GetDescription()));

    static Box Column(float y, float height) => Box.Row(height, y) with { OffsetMin = new(300, -y - height), OffsetMax = new(-36, -y) };
}
