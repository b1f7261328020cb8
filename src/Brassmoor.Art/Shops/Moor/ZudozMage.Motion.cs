using Brassmoor.Engine;

namespace Brassmoor.Art;

sealed partial class ZudozMage : Mage
{
    public ZudozMage() : base(Building)
    {
        var mage = Part("mage");
        var arm = Part("arm");
        Sleeper = (mage, 60, -300);
        Work = [new Sequence().At(0, arm.Nod(14), mage.Nod(2)).At(0.5f, arm.Nod(-10), mage.Nod(-2))];
        Serve = [new Sequence().At(0, arm.Nod(-34, Beat.One), mage.Hop(28, Beat.One)).At(0.35f, Burst())];
        Surprise = new Sequence().At(0, mage.Shiver(4, Beat.One)).At(1, arm.Wag(24, Beat.One, 3), mage.Hop(50));
    }
}
