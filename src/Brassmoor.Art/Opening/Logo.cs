using static Brassmoor.Art.Outline;
using static Brassmoor.Art.Ramp;

namespace Brassmoor.Art;

/// <summary>The name of the game, 1220 wide around (0, 0). Its two Os are the eyes of a machine.</summary>
static class Logo
{
    const float Letter = 400;

    public static void Draw(Pen pen)
    {
        Word(pen, "BRASS", -34, Tomato, [-6, 3, -3, 4, -4]);
        Word(pen, "MOOR", 318, Gold, [-4, 0, 0, 5]);
    }

    static void Word(Pen pen, string word, float baseline, Ramp colour, float[] tilts)
    {
        var letters = word.Select(letter => letter == 'O' ? Circle(0, 0, 150) : new Outline(Type.Title.Typeface.OutlineOf(letter, Letter))).ToArray();
        var x = -letters.Sum(letter => letter.Path.TightBounds.Width + 26) / 2;
        for (var i = 0; i < word.Length; i++)
        {
            var bounds = letters[i].Path.TightBounds;
            var middle = x + bounds.Width / 2 + 13;
            var arch = 34 * (1 - middle * middle / 348000);
            var y = baseline < 0 ? baseline - arch : baseline + arch - 26;
            var art = Drawn(letters[i], colour);
            if (word[i] == 'O')
            {
                y = baseline - 140 + arch - 26;
                art = Eye(i == 1 ? 150 : 132);
            }
            pen.At(middle, y, art, angle: tilts[i]);
            x += bounds.Width + 26;
        }
    }

    static Action<Pen> Drawn(Outline letter, Ramp colour) => pen => pen.At(-letter.Path.TightBounds.MidX, 0, place => place.Shape(letter, colour));

    static Action<Pen> Eye(float radius) => pen =>
    {
        pen.Shape(Circle(0, 0, radius), Gold);
        for (var i = 0; i < 4; i++)
        {
            var (sin, cos) = MathF.SinCos(0.7f + MathF.Tau * i / 4);
            pen.Fill(Circle(radius * 0.86f * cos, radius * 0.86f * sin, 7), Gold.Shade);
        }
        pen.Eye(0, 0, radius * 0.7f, 14, 6);
    };
}
