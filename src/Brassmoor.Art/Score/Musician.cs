using Brassmoor.Engine;

namespace Brassmoor.Art;

/// <summary>Plays all instruments. Each note exists in two forms, which are mixed anew wherever it returns, so that it never sounds like a machine.</summary>
sealed class Musician(Tape tape, Random chance) : IDisposable
{
    /// <summary>So much of what has been played is remembered. Beyond that it is forgotten, and played anew.</summary>
    const int Memory = 60 * Clip.Rate;

    readonly Samples played = new(Memory);
    readonly Dictionary<(Instrument, Sounding), Range> notes = [];
    int end;

    public void Dispose() => played.Dispose();

    public void Play(Instrument instrument, Sounding note, double seconds, float gain, float side, float room = 1)
    {
        // What rings on its own is the same however long it is written.
        if (!instrument.IsHeld && note.From == note.To)
            note = note with { Seconds = 1 };
        else
            note = note with { Seconds = Math.Round(note.Seconds, 4) };
        if (!notes.TryGetValue((instrument, note), out var place))
            place = Form(instrument, note);
        var at = (int)((seconds + 0.006 * chance.NextDouble() - 0.003) * Clip.Rate);
        gain *= instrument.Gain * (0.93f + 0.14f * chance.NextSingle());
        tape.Add(played.Span[place], chance.NextSingle(), at, gain, side, instrument.Room * room);
    }

    Range Form(Instrument instrument, Sounding note)
    {
        var length = Tone.LengthOf(instrument, note);
        if (end + 2 * length > Memory)
        {
            notes.Clear();
            end = 0;
        }
        Tone.Render(instrument, note, chance, played.Span.Slice(end, length));
        Tone.Render(instrument, note, chance, played.Span.Slice(end + length, length));
        return notes[(instrument, note)] = end..(end += 2 * length);
    }
}
