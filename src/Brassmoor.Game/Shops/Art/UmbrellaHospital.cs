using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Whoever is dry again leaves by air.</summary>
sealed partial class UmbrellaHospital : MovingShopArt
{
    public UmbrellaHospital() : base(Building)
    {
        var (umbrella, patient, blanket, nurse) = (Part("umbrella"), Part("patient"), Part("blanket"), Part("nurse"));
        var (left, right) = (Part("left drop"), Part("right drop"));
        Crown = [umbrella];
        Sleeper = (-110, -210);
        Work =
        [
            new Sequence().Append(patient.Squash(0.07f, Beat.One)).Join(blanket.Breathe(0.2f, Beat.One)).Join(umbrella.Stretch(-0.2f, 0.06f, Beat.One, 0)).Join(left.Drift(-4, -44, Beat.One))
                .Insert(Beat.Half, right.Drift(4, -36, Beat.One)).Join(nurse.Hop(14)),
        ];
        Serve =
        [
            new Sequence().Append(nurse.Hop(26)).Join(patient.Hop(30)).Join(umbrella.Stretch(-0.3f, 0.12f, Beat.One, 0.2f))
                .Insert(Beat.Quarter, Part("cured").Drift(190, 430, 3 * Beat.One, 20)),
        ];
        // It had to come to a sneeze.
        Surprise = new Sequence().Append(patient.Swell(0.16f, Beat.Two)).Append(patient.Squash(0.4f, Beat.One)).Join(nurse.Hop(50)).Join(umbrella.Hop(60, Beat.One)).Join(left.Fly(-60, 20, 60)).Join(right.Fly(120, 0, 60));
    }
}
