using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The barber snips, the hood hums, and in the end the hair is larger than before.</summary>
sealed partial class PoodleParlour : MovingShopArt
{
    /// <summary>From one stripe of the pole to the next.</summary>
    const float Stripe = 44;

    readonly Image stripes;

    public PoodleParlour() : base(Building)
    {
        stripes = Part("stripes");
        var (poodle, customer, hood, barber, scissors) = (Part("poodle"), Part("customer"), Part("hood"), Part("barber"), Part("scissors"));
        Crown = [poodle];
        Sleeper = (30, -150);
        Work =
        [
            new Sequence().Append(scissors.Wag(34, Beat.One, 3)).Join(scissors.Visit(-20, 24)).Join(hood.Shiver(3, Beat.One)).Join(barber.Nod(8)).Join(poodle.Wag(5, Beat.One, 1))
                .Insert(Beat.Half, barber.Nod(-4)).Join(poodle.Squash(0.07f)),
        ];
        Serve =
        [
            new Sequence().Append(hood.Visit(20, 44, 3 * Beat.One, 0.8f, -38)).Join(barber.Hop(20)).Join(poodle.Hop(30, Beat.One))
                .Insert(Beat.Quarter, Part("hairdo").Foam(2.5f * Beat.One)).Join(customer.Squash(0.12f, Beat.One)),
        ];
        // She is not amused.
        Surprise = new Sequence().Append(poodle.Nod(12, Beat.Two)).Append(poodle.Nod(-12, Beat.Two)).Insert(Beat.One, barber.Visit(0, -60, 3 * Beat.One));
    }

    protected override void Run(float seconds) => stripes.Position.Y = (stripes.Position.Y + (60 * seconds)) % Stripe;
}
