using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Tells whoever has read to the end and waits that a tap leads on.</summary>
sealed class TapToContinue : Node
{
    const float Patience = 5, BesideSpeaker = 640;

    double waited;

    public TapToContinue()
    {
        (IsActive, IgnoresTouches) = (false, true);
        var finger = new TutorialTapperScript();
        Children = [new Plate(Ramp.Orange, 70) { Box = Box.Centre(500, 115), Widest = BesideSpeaker, Text = "Tap to continue" }, finger];
        finger.Init(this, TapperOrientation.UpLeft, new(0.54f, 0.02f));
    }

    /// <summary>The last line can be read now.</summary>
    public void Begin() => (waited, Alpha, IsActive) = (0, 0, true);

    public void End() => IsActive = false;

    // It swells over two beats and fades over two.
    protected override void Frame(float seconds)
    {
        waited += seconds;
        var phase = (float)(Math.Max(0, waited - Patience) / Beat.Two % 2);
        Alpha = phase < 1 ? phase : 2 - phase;
    }
}
