using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>No two clocks agree, and one goes backwards. The cuckoo goes by his own watch.</summary>
sealed partial class CuckooClocks : MovingShopArt
{
    readonly Image late, early, backwards, door;

    public CuckooClocks() : base(Building)
    {
        var (cuckoo, spring, cones) = (Part("cuckoo"), Part("spring"), new[] { Part("left cone"), Part("right cone") });
        (late, early, backwards, door) = (Part("late"), Part("early"), Part("backwards"), Part("door"));
        Crown = [cuckoo];
        Sleeper = (40, -490);
        Work =
        [
            new Sequence().Append(cuckoo.Nod(10)).Join(cones.All(cone => cone.Nod(16))).Insert(Beat.Half, cuckoo.Nod(-8)).Join(cones.All(cone => cone.Nod(-16))),
        ];
        Serve =
        [
            new Sequence().Append(cuckoo.Spring(92)).Join(spring.Spring(0, 1.1f)).Join(cuckoo.Wag(10, Beat.Two))
                .Insert(Beat.Half, Part("note").Drift(-70, 60, Beat.One)).Insert(Beat.One, Part("second note").Drift(-90, 40, Beat.One)),
        ];
        Surprise = new Sequence().Append(cuckoo.Nod(34, 3 * Beat.One)).Insert(Beat.One, cuckoo.Shiver(6, Beat.One));
    }

    protected override void Run(float seconds)
    {
        late.Angle -= 70 * seconds;
        early.Angle -= 260 * seconds;
        backwards.Angle += 150 * seconds;
        door.Angle -= 30 * seconds;
    }
}
