namespace Brassmoor.Preview;

sealed class DialogPage : Page
{
    public DialogPage() => Children =
    [
        new Flat { Tint = Colour.Hex(0x7A9A70) },
        new DialogCard
        {
            Box = Box.Centre(1200, 1500),
            Children =
            [
                new Ribbon("Stage 16") { Box = Box.At(new(0.5f, 1), 760, 158, 0, -14) },
                new Label(Type.Body) { Text = "Level up these shops to win!", Box = Box.Row(80, 130) },
                new ButtonFace(Ramp.Leaf) { Box = Box.At(new(0.5f, 0), 720, 200, 0, 170), Children = [new Label(Type.Button) { Text = "Start", LetterSize = 116, Box = Box.Inset(40, 8, 40, 28) }] },
            ],
        },
    ];
}
