using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>What the band has played so far. What rings past the end of a loop is heard at its beginning, so it has no seam.</summary>
/// <param name="length">In pairs of samples.</param>
sealed class Tape(int length, bool loops) : IDisposable
{
    readonly Samples tracks = new(3 * length);

    Span<float> Left => tracks.Span[..length];
    Span<float> Right => tracks.Span[length..(2 * length)];
    Span<float> IntoRoom => tracks.Span[(2 * length)..];

    public void Dispose() => tracks.Dispose();

    /// <summary>Adds a note.</summary>
    /// <param name="side">-1 left to 1 right.</param>
    public void Add(ReadOnlySpan<float> note, int at, float gain, float side, float room)
    {
        for (at = loops ? (at + length) % length : Math.Max(0, at); note.Length > 0; at = 0)
        {
            var part = note[..Math.Min(note.Length, length - at)];
            Mix(part, at, gain * (1 - side), gain * (1 + side), gain * room);
            if (!loops) return;
            note = note[part.Length..];
        }
    }

    void Mix(ReadOnlySpan<float> note, int at, float toLeft, float toRight, float toRoom)
    {
        Span<float> l = Left.Slice(at, note.Length), r = Right.Slice(at, note.Length), echo = IntoRoom.Slice(at, note.Length);
        var i = 0;
        for (var count = Vector<float>.Count; i <= note.Length - count; i += count)
        {
            var samples = new Vector<float>(note[i..]);
            (new Vector<float>(l[i..]) + samples * toLeft).CopyTo(l[i..]);
            (new Vector<float>(r[i..]) + samples * toRight).CopyTo(r[i..]);
            (new Vector<float>(echo[i..]) + samples * toRoom).CopyTo(echo[i..]);
        }
        for (; i < note.Length; i++) (l[i], r[i], echo[i]) = (l[i] + note[i] * toLeft, r[i] + note[i] * toRight, echo[i] + note[i] * toRoom);
    }

    /// <summary>Lets it sound in a room. That of a loop is full of its own end when it begins.</summary>
    public void AddRoom(Room room)
    {
        var end = loops ? Math.Min(length, 2 * Clip.Rate) : 0;
        room.Add(IntoRoom[(length - end)..], new float[end], new float[end]);
        room.Add(IntoRoom, Left, Right);
    }

    /// <summary>In decibels, of the loudest part of so many samples.</summary>
    public double LoudnessOf(int window) => Loudness.Of(Left, Right, window);

    /// <summary>The finished clip. One that is played once ends where nothing more is heard.</summary>
    /// <param name="loudness">In decibels, of its loudest part of so many samples.</param>
    public Clip Finish(string name, double loudness, int window)
    {
        var gain = (float)Math.Pow(10, (loudness - LoudnessOf(window)) / 20);
        var samples = new short[2 * (loops ? length : End())];
        Span<float> left = Left, right = Right;
        for (var i = 0; i < samples.Length / 2; i++) (samples[2 * i], samples[2 * i + 1]) = (Round(left[i] * gain), Round(right[i] * gain));
        return new(name, samples);
    }

    int End()
    {
        var end = length;
        Span<float> left = Left, right = Right;
        var silence = 0.001f * Math.Max(Peak(left), Peak(right));
        while (MathF.Max(MathF.Abs(left[end - 1]), MathF.Abs(right[end - 1])) < silence) end--;
        return end;
    }

    static float Peak(ReadOnlySpan<float> samples)
    {
        var peak = 0f;
        foreach (var sample in samples) peak = Math.Max(peak, Math.Abs(sample));
        return peak;
    }

    /// <summary>Bends softly what is too loud for a speaker.</summary>
    static short Round(float sample)
    {
        var size = MathF.Abs(sample);
        if (size > 0.4f) sample = MathF.CopySign(0.4f + 0.14f * MathF.Tanh((size - 0.4f) / 0.14f), sample);
        return (short)MathF.Round(sample * short.MaxValue);
    }
}
