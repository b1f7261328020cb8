namespace Brassmoor.Preview;

sealed class BadgesPage : Page
{
    public BadgesPage()
    {
        Children = [new Flat { Tint = Colour.Hex(0xB6D894) }];
        var x = 160f;
        foreach (var number in new[] { "1", "9", "24", "!" })
        {
            Add(new RoundFace(Ramp.Grape) { Box = Box.UpperLeft(x - 90, 200, 180, 180), Children = [new Badge { Number = number, Box = Box.At(new(0.9f, 0.9f), 70, 70) }] });
            x += 300;
        }
    }
}
