namespace Brassmoor.Preview;

sealed class ButtonsPage : Page
{
    public ButtonsPage()
    {
        Children = [new Flat { Tint = Colour.Hex(0xFFF1D6) }];
        var y = 60f;
        foreach (var ramp in new[] { Ramp.Leaf, Ramp.Sky, Ramp.Tomato, Ramp.Steel, Ramp.Gold, Ramp.Grape })
        {
            Add(new ButtonFace(ramp) { Box = Box.UpperLeft(60, y, 520, 190), Children = [new Label(Type.Button) { Text = "Collect", Box = Box.Inset(40, 8, 40, 24) }] });
            Add(new ButtonFace(ramp) { Box = Box.UpperLeft(640, y, 360, 142), IsPressed = true, Children = [new Label(Type.Button) { Text = "Change", Box = Box.Inset(40, 14, 40, 12) }] });
            Add(new RoundFace(ramp) { Box = Box.UpperLeft(1110, y, 180, 180) });
            y += 250;
        }
        Add(new ButtonFace(Ramp.Leaf) { Box = Box.UpperLeft(320, y + 60, 800, 212), Children = [new Label(Type.Button) { Text = "Start", LetterSize = 120, Box = Box.Inset(40, 8, 40, 30) }] });
    }
}
