using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The cars doze while they drink, and leave wide awake.</summary>
sealed partial class BatteryRecharge : MovingShopArt
{
    public BatteryRecharge() : base(Building)
    {
        var (battery, left, right, flash) = (Part("battery"), Part("left spark"), Part("right spark"), Part("flash"));
        var cars = new[] { Part("car"), Part("next car") };
        Crown = [battery];
        Sleeper = (30, -190);
        Work =
        [
            new Sequence().Append(cars.All(car => car.Breathe(0.08f, Beat.Two))).Join(battery.Stretch(-0.06f, 0.14f, Beat.Two, 0.1f))
                .Join(left.Swell(0.5f, Beat.Quarter)).Insert(Beat.Half, right.Swell(0.5f, Beat.Quarter)).Insert(Beat.One, left.Swell(0.5f, Beat.Quarter)).Insert(1.5f * Beat.One, right.Swell(0.5f, Beat.Quarter)),
        ];
        Serve = [Change(cars[0], cars[1]), Change(cars[1], cars[0])];
        // Somebody has drunk too much.
        Surprise = new Sequence().Append(cars.All(car => car.Swell(0.25f, Beat.Two))).Join(flash.Appear(Beat.Eighth)).Insert(Beat.Half, flash.Appear(Beat.Eighth)).Insert(Beat.One, flash.Appear(Beat.Eighth))
            .Append(cars.All(car => car.Hop(60, Beat.One))).Join(battery.Shiver(6, Beat.One));

        Sequence Change(Node full, Node empty) => new Sequence()
            .Append(flash.Appear(Beat.Eighth)).Join(full.Hop(44)).Join(battery.Hop(40, Beat.One))
            .Insert(Beat.Half, full.Leave(0, -260, 1.7f)).Insert(1.25f * Beat.One, empty.Come(0, 50, 0.4f));
    }
}
