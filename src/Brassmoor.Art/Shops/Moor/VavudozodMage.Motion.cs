using Brassmoor.Engine;

namespace Brassmoor.Art;

sealed partial class VavudozodMage : Mage
{
    public VavudozodMage() : base(Building)
    {
        var mage = Part("mage");
        var arm = Part("arm");
        Sleeper = (mage, 60, -330);
        Work = [new Sequence().At(0, arm.Nod(-18, Beat.One), mage.Nod(3, Beat.One)).At(1, arm.Nod(14, Beat.One), mage.Nod(-3, Beat.One))];
        Serve = [new Sequence().At(0, arm.Nod(40, Beat.One), mage.Swell(0.07f, Beat.One)).At(0.4f, Burst())];
        Surprise = new Sequence().At(0, mage.Visit(-14, 8, Beat.Two, 0.5f, 8), arm.Wag(16, Beat.Two, 4)).At(2, mage.Hop(40));
    }
}
