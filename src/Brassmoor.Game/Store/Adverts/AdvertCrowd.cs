using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The front row. It sways to the music, and laughs when it is time to.</summary>
sealed class AdvertCrowd : Node
{
    const float Place = 226;

    readonly Image[] guests;

    public AdvertCrowd()
    {
        Box = Box.At(new(0.5f, 0), 1440, 0);
        guests = [.. SpriteManager.playhouseCrowd.Select((guest, i) => new Image(guest.Picture)
        {
            Box = Box.At(new(0.5f, 0), guest.Picture.Width, guest.Picture.Height, (i - 3) * Place + guest.Centre.X, 100 + guest.Centre.Y - (i % 2 * 34))
                .Around(0.5f, 0),
        })];
        Children = guests;
    }

    /// <summary>Every other head leans to the left, then to the right.</summary>
    public void Sway(float seconds)
    {
        for (var i = 0; i < guests.Length; i++)
            guests[i].Angle = 3.5f * MathF.Sin((MathF.PI * seconds / Beat.One) + (i * 0.9f));
    }

    public void Laugh()
    {
        for (var i = 0; i < guests.Length; i++)
            Motion.Play(new Sequence().Wait(0.05f * i).Append(guests[i].Hop(46, Beat.Half)).Append(guests[i].Hop(34, Beat.Half))
                .Append(guests[i].Shiver(6, Beat.One)));
    }
}
