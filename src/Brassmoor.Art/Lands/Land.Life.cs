using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Art;

sealed partial record Land
{
    /// <summary>In the view on the right, from its left edge.</summary>
    const float LandmarkX = 600, LandmarkSize = 2.1f;

    /// <summary>One that moves lies on the painted view, so it stands before all that is near it. From the lower edge.</summary>
    const float FootOfMoving = 540;

    /// <summary>What moves in the view on the right, counted from its lower left corner; null where everything stands still.</summary>
    public Node? MovingLandmark(string world) => Landmark is not { Moves: true } sight ? null : new()
    {
        Box = Box.At(default, 0, 0, LandmarkX, FootOfMoving),
        Scale = new(LandmarkSize),
        Children =
        [
            new MapSight($"{world}/level/{Name}_landmark", sight with
            {
                Art = FromAfar(sight.Art),
                Wheel = sight.Wheel == null ? null : FromAfar(sight.Wheel),
            }, Vector2.Zero, line: 0),
        ],
    };

    Action<Pen> FromAfar(Action<Pen> art) => pen => new Backdrop(pen, Colours).FromAfar(() => art(pen));
}
