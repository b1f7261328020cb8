using Brassmoor.Engine;

namespace Brassmoor.Art;

/// <summary>What one instrument plays in an effect.</summary>
/// <param name="Notes">Their times are counted in seconds.</param>
sealed record Layer(Instrument Instrument, float Gain, List<Written> Notes);

/// <summary>A short sound of the town, in one take or several, of which each lies a step higher or lower.</summary>
/// <param name="Loudness">Of its loudest tenth of a second, in decibels.</param>
/// <param name="LoopSeconds">0 when it is played once.</param>
/// <param name="Echo">The share of the room in it, and the room's seconds.</param>
sealed record Effect(string Name, double Loudness, int Takes, double LoopSeconds, (float Share, double Seconds) Echo, List<Layer> Layers)
{
    const int TenthOfSecond = Clip.Rate / 10;
    const float Brightness = 0.4f;

    /// <summary>How long an effect may ring after its last note, at most.</summary>
    const double Ending = 2.5;

    static readonly int[] steps = [0, 1, -1, 2, -2];
    static readonly float[] sides = [0, 0.15f, -0.15f, 0.08f, -0.08f];

    /// <summary>Its written notes, as they sound one after the other; noise and notes left to chance are not among them.</summary>
    readonly int[] notes = [.. Layers.SelectMany(layer => layer.Notes.Where(note => note.Word.Trim('!', '?').Length > 1)
        .SelectMany(note => Notation.Pitches(note.Word, layer.Instrument, default, new(1)).Select(pitch => (note.Start, pitch.To))))
        .OrderBy(note => note.Start).Select(note => note.To)];

    /// <summary>Whether a take ends on a note of the chord, and none before it rubs against one.</summary>
    public bool Joins(Chord chord, int take)
    {
        foreach (var note in notes)
            if (chord.RubsAgainst(Pitch.Climb(note, steps[take])))
                return false;
        return notes.Length == 0 || chord.Welcomes(Pitch.Climb(notes[^1], steps[take]));
    }

    public Clip[] Render() => [.. steps.Take(Takes).Select(Render)];

    Clip Render(int step)
    {
        var loops = LoopSeconds > 0;
        var seconds = loops ? LoopSeconds : Ending + Layers.Max(layer => layer.Notes[^1].Start + layer.Notes[^1].Length);
        using var tape = new Tape((int)(seconds * Clip.Rate), loops);
        var chance = new Random(1);
        using var musician = new Musician(tape, chance);
        foreach (var (layer, side) in Layers.Zip(sides))
            Play(layer, step, musician, side, chance);
        tape.AddRoom(new(Echo.Seconds, Brightness));
        return tape.Finish(Name, Loudness, TenthOfSecond);
    }

    void Play(Layer layer, int step, Musician musician, float side, Random chance)
    {
        foreach (var note in layer.Notes)
            foreach (var (from, to) in Notation.Pitches(note.Word, layer.Instrument, default, chance))
                musician.Play(layer.Instrument, new(Pitch.Climb(from, step), Pitch.Climb(to, step), note.Length), note.Start, layer.Gain * note.Accent, side,
                    Echo.Share);
    }
}
