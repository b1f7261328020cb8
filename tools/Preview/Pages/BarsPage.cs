namespace Brassmoor.Preview;

sealed class BarsPage : Page
{
    public BarsPage()
    {
        Children = [new Flat { Tint = Colour.Hex(0xFFF1D6) }];
        var y = 60f;
        foreach (var (ramp, height) in new[] { (Ramp.Gold, 58f), (Ramp.Lemon, 36), (Ramp.Leaf, 62), (Ramp.Tomato, 42), (Ramp.Teal, 76) })
        {
            for (var i = 0; i < 4; i++)
                Add(new Bar(ramp)
                {
                    Box = Box.UpperLeft(60 + i % 2 * 680, y + i / 2 * 100, 620, height), Value = i / 3f,
                    Children = [new Label(Type.Label) { Plain = $"{i * 4}/12", LetterSize = height * 0.8f }],
                });
            y += 240;
        }
    }
}
