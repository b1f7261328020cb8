using Brassmoor.Engine;

namespace Brassmoor.Art;

/// <summary>What one instrument plays in a song. A part that is shorter than the song starts again.</summary>
/// <param name="Notes">Their times are counted in bars.</param>
sealed record Part(string Name, Instrument Instrument, float Gain, float Side, int Higher, int Bars, List<Written> Notes);

/// <summary>A note of a song, or a slide from one pitch to another. Its time is counted in bars.</summary>
readonly record struct SongNote(double Bar, double Bars, int From, int To, float Weight);

/// <summary>A piece of music that goes round and round.</summary>
sealed class Song(string name, Dictionary<string, double> settings, Chord[][] chords, List<Part> parts)
{
    /// <summary>Four beats. The whole game moves to them.</summary>
    const double BarSeconds = 4 * Beat.One;

    const double Loudness = -24;

    readonly int length = (int)Math.Round(settings["bars"] * BarSeconds * Clip.Rate);
    readonly double swing = settings["swing"];
    readonly Random chance = new(1);

    public int Bars { get; } = (int)settings["bars"];
    public IReadOnlyList<Part> Parts => parts;

    public Clip Render()
    {
        using var tape = new Tape(length, loops: true);
        using var musician = new Musician(tape, chance);
        foreach (var part in Parts)
            Play(part, musician);
        tape.AddRoom(new(settings["room"], (float)settings["bright"]));
        return tape.Finish(name, Loudness, length);
    }

    /// <summary>Its first bars, played once. The last note rings out.</summary>
    public Clip RenderBeginning(int bars)
    {
        var end = (int)(bars * BarSeconds * Clip.Rate);
        using var tape = new Tape(end + Clip.Rate, loops: false);
        using var musician = new Musician(tape, chance);
        foreach (var part in Parts)
            Play(part, musician, bars);
        tape.AddRoom(new(settings["room"], (float)settings["bright"]));
        return tape.Finish(name, Loudness, end);
    }

    /// <summary>How loud the loudest three seconds of a part are among the others.</summary>
    public double LoudnessOf(Part part)
    {
        using var tape = new Tape(length, loops: true);
        using var musician = new Musician(tape, chance);
        Play(part, musician);
        return tape.LoudnessOf(3 * Clip.Rate);
    }

    void Play(Part part, Musician musician, double bars = double.MaxValue)
    {
        foreach (var note in NotesOf(part).Where(note => note.Bar < bars))
        {
            var start = SecondsAt(note.Bar);
            musician.Play(part.Instrument, new(note.From, note.To, SecondsAt(note.Bar + note.Bars) - start), start, part.Gain * note.Weight, part.Side);
        }
    }

    /// <summary>All that a part plays until the song begins again.</summary>
    public IEnumerable<SongNote> NotesOf(Part part)
    {
        for (var round = 0; round < Bars; round += part.Bars)
            foreach (var note in part.Notes)
                foreach (var (from, to) in Notation.Pitches(note.Word, part.Instrument, ChordAt(round + note.Start), chance))
                    yield return new(round + note.Start, note.Length, from + part.Higher, to + part.Higher, note.Accent * Weight(note.Start));
    }

    public Chord ChordAt(double bar)
    {
        var inBar = chords[(int)(bar + 1e-6) % chords.Length];
        return inBar[(int)((bar + 1e-6) % 1 * inBar.Length)];
    }

    /// <summary>The first sixteenth of each pair takes its share of both.</summary>
    double SecondsAt(double bar)
    {
        var pair = Math.Floor(bar * 8 + 1e-6);
        var place = bar * 8 - pair;
        return (pair + (place < 0.5 ? place * 2 * swing : 1 - (1 - place) * 2 * (1 - swing))) / 8 * BarSeconds;
    }

    /// <summary>A band leans on the first beat, and plays lightly between the beats.</summary>
    static float Weight(double bar)
    {
        bar %= 1;
        return bar < 1e-6 ? 1.06f : IsOn(bar * 4) ? 1 : IsOn(bar * 8) ? 0.92f : 0.84f;
    }

    static bool IsOn(double place) => Math.Abs(place - Math.Round(place)) < 1e-6;
}
