namespace Velto.Content;

using static Noise;

/// <summary>Plays a score and mixes it: each part by its loudness, a room around all, and a loop without a seam.</summary>
static class Band
{
    const int RATE = Recording.RATE;
    const double SILENCE = 0.10,
        TAIL = 5;

    /// <returns>The sound, and where it goes on after its end; 0 for a piece that is over.</returns>
    public static (Recording Sound, int LoopFrom) Play(Score score, bool loops)
    {
        // After the loop its beginning is played once more. Five seconds into that all older notes have died away, so there the end meets the same sound; and it lies between two notes.
        var round = (int)Math.Round((score.Length - score.LoopFrom) * score.Eighth * RATE);
        int start = (int)Math.Round((SILENCE + score.LoopFrom * score.Eighth) * RATE),
            again = loops ? (int)((Math.Ceiling(TAIL / score.Eighth) + 0.78) * score.Eighth * RATE) : 0;
        var length = loops ? start + round + again : (int)((SILENCE + score.Length * score.Eighth + 3) * RATE);
        Recording mix = new(length),
            room = new(length),
            played = new(length);
        foreach (var part in score.Notes.GroupBy(static note => note.Part))
        {
            Array.Clear(played.Left);
            Array.Clear(played.Right);
            var number = 0u;
            foreach (var note in part)
                PlayNote(played, score, note, Seed(part.Key.Name, number++), loops ? round : 0);
            played.Filtered(
                Filter.Above(
                    part.Key.Cut > 0 ? part.Key.Cut
                    : part.First().Kind == "hit" ? 30
                    : Math.Max(30, Pitch(part.Min(static note => note.Key)) * 0.6)
                )
            );
            if (part.Key.Brighter != 0)
                played.Filtered(Filter.Shelf(3000, part.Key.Brighter));
            var gain = Loudness.Factor(part.Key.Level - Loudness.Of(played).Whole);
            mix.Add(played, gain);
            room.Add(played, gain * part.Key.Room);
        }
        var answer = Room.Answer(room, score.Decay, score.Size, 0.38, 0.020);
        mix.Add(answer, Loudness.Factor(Loudness.Of(mix).Whole - 11 - Loudness.Of(answer).Whole));
        mix.Filtered(Filter.Above(32))
            .Filtered(Filter.Shelf(110, -2, high: false))
            .Filtered(Filter.Bell(300, 0.8, -1.5))
            .Filtered(Filter.Shelf(4500, 3));
        Ride(mix, score, loops);
        for (var i = 0; i < 2; i++)
        {
            var gain = (float)Loudness.Factor(score.Loudness - Loudness.Of(mix).Whole);
            mix.Each((x, _) => x * gain).Limited(-2.2);
        }
        if (!loops)
            return (mix.Each((x, i) => x * (float)Smooth(0, RATE, length - i)), 0);
        const int BLEND = RATE / 20;
        for (var i = 0; i < BLEND; i++)
        {
            var share = (float)Smooth(0, BLEND, i + 1);
            var to = length - BLEND + i;
            var from = start + again - BLEND + i;
            mix.Left[to] += share * (mix.Left[from] - mix.Left[to]);
            mix.Right[to] += share * (mix.Right[from] - mix.Right[to]);
        }
        return (mix, start + again);
    }

    static void PlayNote(Recording to, Score score, Note note, uint seed, int again)
    {
        // People are never quite on time; strokes nearly are.
        var chance = new Chance(seed);
        var unsure = note.Kind switch
        {
            "hit" => 0.0025,
            "mel" or "har" or "dbl" => 0.006,
            "chd" => 0.007,
            _ => 0.004,
        };
        double sway = 0.05 * Math.Sin(2 * Math.PI * (note.At - score.LoopFrom) / (4 * score.Bar)),
            time =
                SILENCE + (note.At + sway) * score.Eighth + chance.Normal * unsure + note.Part.Late - Orchestra.Early(note.Part.Instrument);
        var at = (int)Math.Round(time * RATE);
        var force = note.Force * (1 + 0.05 * chance.Normal);
        var seconds = note.Length * score.Eighth * 0.97 + 0.015;
        if (note.Part.Instrument == "piano")
            seconds = Math.Max(seconds, (score.ChordAt(note.At).End - note.At) * score.Eighth + 0.12); // the pedal holds until the chord changes
        var pan = note.Part.Pan + (note.Part.Instrument is "harp" or "piano" or "marimba" ? (note.Key - 64) / 90.0 : 0);
        Orchestra.Play(to, at, note.Part.Instrument, note.Key, seconds, force, note.Slurred, pan, new(seed + 1));
        if (again > 0 && note.At >= score.LoopFrom - 0.001 && at + again < to.Length)
            Orchestra.Play(to, at + again, note.Part.Instrument, note.Key, seconds, force, note.Slurred, pan, new(seed + 1));
    }

    // A hand on the fader: every section moves half way to the mean loudness, within a second around its border.
    static void Ride(Recording mix, Score score, bool loops)
    {
        var whole = Loudness.Of(mix).Whole;
        int[] borders =
        [
            .. score.SectionStarts.Append(score.Length).Select(at => Math.Min(mix.Length, (int)((SILENCE + at * score.Eighth) * RATE))),
        ];
        List<double> gains =
        [
            .. Enumerable
                .Range(0, borders.Length - 1)
                .Select(i => Math.Clamp((whole - Loudness.Of(mix.Part(borders[i], borders[i + 1] - borders[i])).Whole) / 2, -3, 4)),
        ];
        gains.Add(loops ? gains[Math.Max(0, score.SectionStarts.IndexOf(score.LoopFrom))] : gains[^1]);
        var now = new float[mix.Length];
        for (var i = 0; i < now.Length; i++)
        {
            var decibels = gains[0];
            for (var k = 1; k < gains.Count; k++)
                decibels += (gains[k] - gains[k - 1]) * Smooth(borders[k] - RATE * 0.7, borders[k] + RATE * 0.3, i);
            now[i] = (float)Loudness.Factor(decibels);
        }
        mix.Each((x, i) => x * now[i]);
    }
}
