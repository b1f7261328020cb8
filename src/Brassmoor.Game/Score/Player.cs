using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Plays one instrument. Each note exists in two forms, which are mixed anew wherever it returns, so that it never sounds like a machine.</summary>
sealed class Player(Instrument instrument, Tape tape, Random chance)
{
    readonly Dictionary<Sounding, (float[] One, float[] Other)> notes = [];
    readonly bool isHeld = instrument.Damp > 0 || instrument.Partials.Exists(partial => partial.Ring == 0);

    float[] mixed = [];

    public void Play(Sounding note, double seconds, float gain, float side, float room = 1)
    {
        // What rings on its own is the same however long it is written.
        if (!isHeld && note.From == note.To) note = note with { Seconds = 1 };
        else note = note with { Seconds = Math.Round(note.Seconds, 4) };
        if (!notes.TryGetValue(note, out var forms))
            notes[note] = forms = (Tone.Render(instrument, note, chance), Tone.Render(instrument, note, chance));
        var at = (int)((seconds + 0.006 * chance.NextDouble() - 0.003) * Clip.Rate);
        gain *= instrument.Gain * (0.93f + 0.14f * chance.NextSingle());
        tape.Add(Mix(forms.One, forms.Other, chance.NextSingle()), at, gain, side, instrument.Room * room);
    }

    Span<float> Mix(float[] one, float[] other, float share)
    {
        if (mixed.Length < one.Length) mixed = new float[one.Length];
        for (var i = 0; i < one.Length; i += Vector<float>.Count)
            (new Vector<float>(one, i) * share + new Vector<float>(other, i) * (1 - share)).CopyTo(mixed, i);
        return mixed.AsSpan(0, one.Length);
    }
}
