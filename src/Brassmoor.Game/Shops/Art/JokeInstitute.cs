using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>They measure, they nod, they take notes. Then one of them tries it out.</summary>
sealed partial class JokeInstitute : MovingShopArt
{
    public JokeInstitute() : base(Building)
    {
        var (specimen, skin, ruler, left, right, laughter) = (Part("specimen"), Part("skin"), Part("ruler"), Part("left scientist"), Part("right scientist"), Part("laughter"));
        Crown = [specimen];
        Sleeper = (-120, -210);
        Work =
        [
            new Sequence().Append(left.Nod(-14, Beat.One)).Join(ruler.Visit(-20, 0, Beat.Two, 0.2f)).Insert(Beat.One, right.Nod(14, Beat.One)).Join(specimen.Nod(8, Beat.One)),
            new Sequence().Append(skin.Squash(0.16f, Beat.One)).Join(left.Visit(0, 8)).Insert(Beat.Half, right.Visit(0, 8)).Insert(Beat.One, left.Hop(12)).Join(right.Hop(12)).Join(specimen.Hop(20)),
        ];
        Serve = [Slip(left, right, 150, -1), Slip(right, left, -150, 1)];
        // It has been funny before.
        Surprise = new Sequence().Append(specimen.Squash(0.3f, Beat.One)).Append(specimen.Squash(0.4f, Beat.One)).Join(laughter.Appear(Beat.Two)).Join(left.Shiver(6, Beat.Two)).Join(right.Shiver(6, Beat.Two));

        Sequence Slip(Node victim, Node witness, float way, float side) => new Sequence()
            .Append(victim.Somersault(0.3f * way, 96, side)).Join(skin.Visit(-0.4f * way, 50, Beat.One, 0, 180)).Join(witness.Nod(-10 * side, Beat.One))
            .Insert(0.8f * Beat.One, laughter.Appear(1.5f * Beat.One)).Join(witness.Shiver(6, 1.5f * Beat.One)).Join(specimen.Wag(9, 1.5f * Beat.One, 3));
    }
}
