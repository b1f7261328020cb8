using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>Movements that many screens share. Each is a sequence to be played, alone or as a part of a larger one.</summary>
public static class Animations
{
    /// <summary>Grows out of nothing, a little beyond its size and back.</summary>
    public static Sequence AnimateZoomIn(Node node, float targetScale = 1) => new Sequence()
        .Append(Tween.Each(0.09f, grown => node.Scale = new(targetScale * 1.01f * grown), Ease.OutSine))
        .Append(node.ScaleTo(targetScale * 0.995f, 0.0675f, Ease.InOutSine))
        .Append(node.ScaleTo(targetScale, 0.045f, Ease.InOutSine));

    /// <summary>Swells a little and shrinks to nothing.</summary>
    public static Sequence AnimateZoomOut(Node node) => new Sequence()
        .Append(node.ScaleTo(1.015f, 0.1125f, Ease.OutSine))
        .Append(node.ScaleTo(0, 0.075f, Ease.InSine));

    /// <summary>Swells around its middle and comes back. At its largest, or when it is ended before, it shows what has changed.</summary>
    public static Sequence Pulse(Node node, float size = 1.3f, float seconds = Beat.Half, Action? change = null)
    {
        var isChanged = false;
        node.Box = node.Box.Around(0.5f, 0.5f);
        return new Sequence()
            .Append(node.ScaleTo(size, seconds / 2, Ease.OutSine))
            .Append(() => Show(isLast: false))
            .Append(node.ScaleTo(1, seconds / 2, Ease.InOutSine))
            .OnKill(() => Show(isLast: true));

        void Show(bool isLast)
        {
            if (!isChanged)
                change?.Invoke();
            isChanged = !isLast; // it may be played again
        }
    }

    /// <summary>A name finds itself from the front: each letter runs through others until its turn has come.</summary>
    public static Tween Spell(LocText name, float seconds, Action<LocText> show)
    {
        var spelt = name.ToString();
        return Tween.Each(seconds, part => show(part < 1 ? LocText.Verbatim(Guess(spelt, part)) : name));
    }

    static string Guess(string name, float part)
    {
        var letters = name.ToCharArray();
        for (var i = (int)(part * letters.Length); i < letters.Length; i++)
            if (letters[i] != ' ')
                letters[i] = (char)('a' + (((i * 7) + (int)(part * 40)) % 26));
        return new(letters);
    }

    /// <summary>How long whatever something landed on shakes.</summary>
    public const float ShakeTime = 0.125f;

    /// <summary>The sound of a landing begins so long before it: first one hears the air, and then the blow.</summary>
    public const float SoundAhead = 0.125f;

    /// <summary>Falls out of the air into its place, and what it lands on shakes. When it is ended before, it lies there at once.</summary>
    /// <param name="isRaised">It falls above everything around it.</param>
    public static Sequence SlamDown(Node node, Node? shaken, float startScale, float seconds, bool isRaised = true)
    {
        var isFalling = false;
        return new Sequence()
            .Append(Tween.Each(seconds, Fall).OnKill(() =>
            {
                if (isFalling)
                    Fall(1);
            }))
            .Append(shaken?.ShakePosition(ShakeTime, 20));

        void Fall(float part)
        {
            isFalling = part < 1;
            node.Scale = new(float.Lerp(startScale, 1, Ease.InExpo(part)));
            node.Alpha = Ease.OutExpo(part);
            if (isRaised)
                node.Layer = isFalling ? (node.Parent?.SortingOrder ?? 0) + 1000 : null;
        }
    }
}
