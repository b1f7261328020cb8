using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>A soft hammer for hard cases. The patient sees stars, then the world in new colours.</summary>
sealed partial class DentDoctor : MovingShopArt
{
    public DentDoctor() : base(Building)
    {
        var (spanner, patient, cured, hammer) = (Part("spanner"), Part("patient"), Part("cured"), Part("hammer"));
        var (left, right) = (Part("left lamp"), Part("right lamp"));
        Crown = [spanner];
        Sleeper = (40, -190);
        Work =
        [
            new Sequence().Append(hammer.Nod(-20, Beat.Quarter)).Append(hammer.Nod(50, Beat.Half)).Join(left.Appear(Beat.Half)).Join(spanner.Nod(8))
                .Insert(Beat.Half, patient.Squash(0.3f, Beat.One)).Join(Part("stars").Drift(0, 30, Beat.One)).Join(right.Appear(Beat.Half)).Join(spanner.Nod(-8)),
        ];
        Serve =
        [
            new Sequence().Append(patient.Become(cured, Beat.One)).Join(cured.Hop(50, Beat.One)).Join(spanner.Hop(40, Beat.One))
                .Append(() => patient.Alpha = 0).Append(cured.Leave(0, -260, 1.6f)).Append(patient.Come(0, -240, 1.5f)).Append(patient.Shiver(5)),
        ];
        // The wrong tool. One can see the patient think.
        Surprise = new Sequence().Append(hammer.Nod(-30, Beat.Two)).Join(patient.Shiver(7, Beat.Two)).Append(hammer.Nod(60, Beat.Quarter)).Append(patient.Squash(0.5f, Beat.Two)).Join(Part("stars").Drift(0, 70));
    }
}
