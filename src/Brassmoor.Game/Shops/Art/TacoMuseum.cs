using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Visitors may take pictures. The exhibit has noticed, and practises its poses.</summary>
sealed partial class TacoMuseum : MovingShopArt
{
    public TacoMuseum() : base(Building)
    {
        var (taco, cushion, treasure, visitor, child) = (Part("taco"), Part("cushion"), Part("treasure"), Part("visitor"), Part("child"));
        var jar = new[] { Part("jar"), Part("gloss") };
        Crown = [taco];
        Sleeper = (-140, -110);
        Work =
        [
            new Sequence().Append(visitor.Hop(14)).Join(taco.Nod(16)).Insert(Beat.Half, child.Hop(40)).Join(taco.Nod(-16)).Insert(Beat.One, Part("glint").Twinkle()),
            new Sequence().Append(visitor.Nod(-8, Beat.One)).Join(child.Hop(40)).Insert(Beat.Half, Part("flash").Twinkle(Beat.Quarter)).Join(taco.Squash(0.2f, Beat.One)).Insert(Beat.One, child.Hop(40)),
        ];
        Serve =
        [
            new Sequence().Append(jar.All(glass => glass.Hop(130, 1.5f * Beat.One, 0.05f))).Join(visitor.Hop(26, Beat.One)).Join(child.Hop(50, Beat.One))
                .Insert(Beat.Half, taco.Hop(70, Beat.One)).Join(taco.Wag(20, Beat.One, 1)).Join(cushion.Squash(0.3f, Beat.One)).Insert(Beat.Half, Part("flash").Twinkle(Beat.Quarter)),
        ];
        // After a thousand years one is allowed to itch.
        Surprise = new Sequence().Append(taco.Shiver(7, Beat.Two)).Join(jar.All(glass => glass.Shiver(3, Beat.Two))).Append(treasure.Hop(40, Beat.One)).Join(child.Somersault(0, 90, 1)).Join(visitor.Shiver(4, Beat.One));
    }
}
