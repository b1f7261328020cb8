using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>A row that explains something: a picture, a name and a few words.</summary>
public sealed class PanelImageTitleBody : RowTile
{
    const float RowHeight = 312;

    readonly Image image;
    readonly Label textTitle, textBody;

    public PanelImageTitleBody()
    {
        Box = Box.Row(RowHeight) with { SizeDelta = new(-20, RowHeight) };
        Children =
        [
            image = new() { Box = Box.UpperLeft(28, 30, 244, 244), KeepsAspect = true },
            textTitle = new(Type.Name) { Box = Column(30, 76), Align = Align.Left, Wraps = false },
            textBody = new(Type.Body) { Box = Column(108, 176), Align = Align.Left, VerticalAlign = VerticalAlign.Top, LetterSize = 54 },
        ];
    }

    public void SetTo(Picture picture, LocText title, LocText body)
    {
        image.Picture = picture;
        (textTitle.Text, textBody.Text) = (title, body);
    }

    public void SetTo(Reward reward) =>
        SetTo(RewardPictures.Of(reward), LocText.Verbatim(reward.NameWithCount(withColor: true)), LocText.Verbatim(reward.GetDescription()));

    static Box Column(float y, float height) => Box.Row(height, y) with { OffsetMin = new(300, -y - height), OffsetMax = new(-36, -y) };
}
