namespace Brassmoor.Preview;

sealed class TypePage : Page
{
    public TypePage()
    {
        Children = [new Flat { Tint = Colour.Hex(0xFFF1D6) }];
        var y = 40f;
        foreach (var lettering in new[] { Type.Counter, Type.Name, Type.Body, Type.Title, Type.Button, Type.Label })
        {
            Add(new Label(lettering) { Plain = "Taco Whisperer 48.2M", Align = Align.Left, Box = Box.UpperLeft(60, y, 1300, 140) });
            y += 150;
        }
    }
}
