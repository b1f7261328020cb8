using SkiaSharp;

namespace Brassmoor.Engine;

static class Skia
{
    /// <summary>
    /// Has it use what processors have learnt since 2001. Whoever draws at that moment writes beyond his pixels, and the program dies of
    /// it later: so it comes before the first picture and the first screen, and nothing is drawn without either.
    /// </summary>
    public static void WakeUp() => SKGraphics.Init();
}
