/*
 * Supplies the laboratory's pictures: the house at levels 0 to 3, a button for levels 1 to 3, and
 * the science icons. All yields them one at a time and hands each a drawing callback. One level
 * number steers the liquid, bubbles, windows and doorway in House, and the balls in Flask. Both
 * take their colours from tracks, so a window and its ball match.
 */
using Brassmoor.Engine;
using static Brassmoor.Game.Outline;
using static Brassmoor.Game.Ramp;

namespace Brassmoor.Game;

/// <summary>
/// A house with a chemistry set for a roof. With every research track that opens, another window is lit and the flask is fuller.
/// </summary>
static class Laboratory
{
    static readonly Ramp[] tracks = [Tomato, Orange, Teal];

    public static IEnumerable<Picture> All(string world, Ramp trim, Action<Pen> scientist)
    {
        for (var level = 0; level <= 3; level++)
        {
            // The loop has a single level variable, which the callbacks would share; one that runs
            // after the loop would read 4. This copy gives each picture its own number.
            var tracksOpen = level;
            yield return new($"{world}/shopUpgrader/{level}", 660, 640, canvas => new Pen(canvas, 11).At(330, 594, lab => lab.Sticker(pen => House(pen, tracksOpen, trim, scientist), 13)));
        }
        foreach (var picture in Enumerable.Range(1, 3).SelectMany(level => Icon.Of($"{world}/shopUpgrader/{level}_button", pen => Flask(pen, level)))) yield return picture;
        foreach (var picture in Icon.Of($"{world}/shopUpgrader/science", Tools.Science)) yield return picture;
        // The position in the array becomes the number in the name, from 0 for Tools.Science to 2
        // for Packs.ScienceBarrel, so reordering the array renames the icons.
        foreach (var (art, size) in new Action<Pen>[] { Tools.Science, Packs.ScienceSet, Packs.ScienceBarrel }.Select((art, size) => (art, size)))
            foreach (var picture in Icon.Of($"{world}/shopUpgrader/science_store_{size}", art)) yield return picture;
    }

    static void House(Pen pen, int level, Ramp trim, Action<Pen> scientist)
    {
        pen.Tube("M-196 -230V-330Q-196 -372 -150 -372H-92", 24, Brass);
        // Each level lifts the liquid by 52: -230, -282, -334, -386. At level 0 that is just below
        // the flask's bottom at -240; what still shows is mainly the darker layer, which ignores
        // the level.
        var surface = -230 - 52 * level;
        pen.Shape("M-52 -500H52V-436C126 -414 160 -356 152 -300Q148 -262 116 -240H-116Q-148 -262 -152 -300C-160 -356 -126 -414 -52 -436Z", Glass, Form.Hollow, () =>
        {
            pen.Fill($"M-200 {surface}Q-100 {surface - 26} 0 {surface}T200 {surface - 4}V-180H-200Z", Grape.Base);
            pen.Fill("M-200 -262Q0 -234 200 -280V-180H-200Z", Grape.Shade);
        });
        // Remainders scatter the bubbles the same way on every drawing, three per level, measured
        // from the surface so that they rise with it. For i = 3: x = -76 + 159 % 150 = -67, y =
        // surface + 34 + 111 % 60 = surface + 85, radius 9.
        for (var i = 0; i < 3 * level; i++) pen.Fill(Circle(-76 + i * 53 % 150, surface + 34 + i * 37 % 60, 9 + i % 3 * 4), Chalk.Fade(0.75f));
        pen.Shape(Box(-70, -520, 140, 34, 14), Steel, Form.Slab);
        pen.Gloss("M-112 -332Q-100 -380 -64 -396", 14);
        pen.Shape(Box(-270, -244, 540, 246, 16), White, Form.Wall, () =>
        {
            pen.Fill("M-300 -64H300V20H-300Z", trim.Base);
            pen.Fill("M-300 -76H300V-64H-300Z", Plum);
        });
        pen.Shape(Poly((-292, -268, 20), (292, -268, 20), (280, -214, 14), (-280, -214, 14)), trim, Form.Slab);
        pen.Shape("M-66 2V-110A66 66 0 0 1 66 -110V2Z", Slate, Form.Hollow);
        // Level 0 has two crossed planks over the door. From level 1 the scientist stands there,
        // so that callback must draw around x = 0, with its feet near y = 2.
        if (level == 0) pen.Tube("M-70 -120L70 -60M-70 -50L70 -110", 20, Wood);
        else scientist(pen);
        for (var i = 0; i < 3; i++)
        {
            var x = i == 0 ? -200 : i == 1 ? 130 : 214;
            pen.Shape(Circle(x, -146, 36), i < level ? tracks[i] : Slate, Form.Hollow);
            pen.Ink($"M{x - 36} -146h72M{x} -182v72", 7);
        }
        pen.Shape(Box(-296, -14, 592, 26, 12), Steel, Form.Slab);
    }

    static void Flask(Pen pen, int level)
    {
        Tools.Flask(pen);
        // The balls sit at -34, 0 and 34. A level above 3 would run past the end of tracks.
        for (var i = 0; i < level; i++) pen.Shape(Circle(-34 + i * 34, 52, 15), tracks[i]);
    }

    public static void Professor(Pen pen)
    {
        pen.Folk(0, -84, 40, Skin, 2);
        pen.Shape(Box(-54, -108, 108, 26, 12), Gold, Form.Slab);
        pen.Fill(Circle(-17, -95, 10), Glass.Base);
        pen.Fill(Circle(21, -95, 10), Glass.Base);
        pen.Shape(Poly(14, (-42, 2), (-38, -44), (38, -44), (42, 2)), White, Form.Wall);
    }

    public static void ProfessorBot(Pen pen)
    {
        pen.Robot(0, -84, 42, White);
        pen.Shape(Poly(14, (-42, 2), (-38, -46), (38, -46), (42, 2)), White, Form.Wall);
    }
}
