namespace Brassmoor.Preview;

/// <summary>Marks in a song's score what a teacher of composition would. The tune is its first part.</summary>
static class Teacher
{
    /// <summary>What a voice can sing.</summary>
    const int WidestTune = 17;

    /// <summary>More often than that nobody wants to hear the same bar before the song is over.</summary>
    const int MostTimes = 12;

    /// <summary>Whoever plays so often in a bar must leave one out now and then: what never stops wears an ear out, however soft it is.</summary>
    const int Busy = 4;

    /// <summary>A4: below it live chords and bass.</summary>
    const int LowestTune = 69;

    /// <summary>Whoever sings walks more than he leaps: so many of ten moves, at least, are steps of a scale.</summary>
    const int FewestSteps = 4;

    const double HalfBeat = 1 / 8.0, Rounding = 1e-6;

    public static IEnumerable<string> Mark(Song song)
    {
        var parts = song.Parts.Where(part => part.Instrument.Note == 0).Select(part => (part.Name, Notes: song.NotesOf(part).ToList())).ToList();
        return [.. MarkForm(song), .. MarkTune(song, parts[0].Notes), .. MarkWalk(song), .. parts.SelectMany(part => MarkKey(part.Name, part.Notes)),
            .. parts.SelectMany((part, i) => parts.Take(i).SelectMany(other => MarkClashes(part, other)))];
    }

    /// <summary>Whoever hears a song all evening wants to hear something new in its second half.</summary>
    static IEnumerable<string> MarkForm(Song song)
    {
        foreach (var part in song.Parts.Where(part => song.Bars % part.Bars != 0))
            yield return $"{part.Name} has {part.Bars} bars, the song {song.Bars}.";
        var half = song.Bars / 2;
        var bars = song.Parts.SelectMany((part, i) => song.NotesOf(part)
            .Select(note => (Bar: (int)(note.Bar + Rounding), Sound: (i, Math.Round(note.Bar % 1, 4), note.From))))
            .ToLookup(note => note.Bar, note => note.Sound);
        var repeated = Enumerable.Range(half, half).Where(bar => bars[bar].ToHashSet().SetEquals(bars[bar - half])).Select(bar => bar + 1).ToList();
        if (repeated.Count > half / 4)
            yield return $"Nothing is new in bars {string.Join(' ', repeated)}.";
        foreach (var part in song.Parts.Where(part => NeverRests(song, part)))
            yield return $"{part.Name} never rests.";
        foreach (var part in song.Parts.Where(part => part == song.Parts[0] || (part.Instrument.Note == 0 && IsAmongTunes(song, part))))
            if (TimesOfSameBar(song, part) is > MostTimes and var times)
                yield return $"{part.Name} plays one bar {times} times.";
    }

    static bool NeverRests(Song song, Part part) => song.NotesOf(part).Select(note => note.Bar).Distinct().GroupBy(bar => (int)(bar + Rounding))
        .Count(bar => bar.Count() >= Busy) == song.Bars;

    static bool IsAmongTunes(Song song, Part part) => song.NotesOf(part).Average(note => note.From) >= LowestTune;

    static int TimesOfSameBar(Song song, Part part) => song.NotesOf(part).ToLookup(note => (int)(note.Bar + Rounding))
        .GroupBy(bar => string.Join(' ', bar.Select(note => $"{note.Bar % 1:0.###}:{note.From}"))).Max(bars => bars.Count());

    static IEnumerable<string> MarkTune(Song song, List<SongNote> tune)
    {
        var highest = tune.Max(note => note.To);
        var range = highest - tune.Min(note => note.To);
        if (range > WidestTune)
            yield return $"The tune spans {range} semitones.";
        if (tune.Count(note => note.To == highest) is > 2 and var times)
            yield return $"The tune has its highest note, {Pitch.Name(highest)}, {times} times.";
        var strong = tune.Where(note => Math.Abs(note.Bar * 2 - Math.Round(note.Bar * 2)) < Rounding).ToList();
        var foreign = strong.Where(note => !song.ChordAt(note.Bar).Has(note.To)).ToList();
        if (foreign.Count > strong.Count / 10.0)
            yield return $"{foreign.Count} of {strong.Count} strong beats are outside the chord: {string.Join(", ", foreign.Select(Place))}.";
    }

    static IEnumerable<string> MarkWalk(Song song)
    {
        var tune = new Tune(song);
        if (10 * tune.Steps < FewestSteps * tune.Moves)
            yield return $"Only {tune.Steps} of the tune's {tune.Moves} moves are steps.";
        if (tune.Octaves.Count > song.Bars / 4)
            yield return $"Tune and bass run in octaves {tune.Octaves.Count} times: {string.Join(", ", tune.Octaves.Select(Place))}.";
    }

    /// <summary>The five notes of the town belong to every song, so that every effect does.</summary>
    static IEnumerable<string> MarkKey(string name, List<SongNote> notes) =>
        notes.Where(note => note.To % 12 is 1 or 6 or 8).Select(note => $"{name} alters a note of the town: {Place(note)}.");

    /// <summary>Two notes that rub against each other may only do so in passing.</summary>
    static IEnumerable<string> MarkClashes((string Name, List<SongNote> Notes) part, (string Name, List<SongNote> Notes) other) =>
        from note in part.Notes
        from against in other.Notes
        where Math.Abs(note.To - against.To) is 1 or 13
        where Math.Min(note.Bar + note.Bars, against.Bar + against.Bars) - Math.Max(note.Bar, against.Bar) > HalfBeat + Rounding
        select $"{part.Name} {Place(note)} rubs against {other.Name} {Place(against)}.";

    /// <summary>Bars and beats are counted from 1.</summary>
    static string Place(SongNote note) => $"{Pitch.Name(note.To)} at {1 + (int)(note.Bar + Rounding)}/{1 + 4 * ((note.Bar + Rounding) % 1):0.##}";
}
