/*
 * Synthesizes short cries for four kinds of speaker and offers each as a content item whose sound
 * is made only when the item is asked for it. The line number picks a cry, a table of moments, and
 * Say walks through that table in blocks of 64 samples. For each block Partials works out the
 * strength and phase of every harmonic; noise through four resonances at the same vowel
 * frequencies adds the breath. The state of oscillator, filters and pitch drift has to carry over
 * from block to block, or the joins would be heard.
 */
namespace Velto.Content;

using static Noise;

/// <summary>Wordless voices: a short cry is a few moments of pitch, loudness, breath and vowel, joined smoothly.</summary>
static class Voices
{
    const int RATE = Recording.RATE, STEP = 64, PARTIALS = 48, LINES = 91;

    /// <param name="Pitch">Semitones above the speaker's own.</param>
    /// <param name="Air">1 is breath alone.</param>
    readonly record struct Moment(double Time, double Pitch, double Level, double Air, char Vowel);
    /// <summary>
    /// Pitch is in hertz and stands for zero semitones. Throat multiplies vowel frequencies and
    /// widths alike, Breath is the noise that remains when Air is 0, and a larger Tilt weakens the
    /// high partials.
    /// </summary>
    sealed record Speaker(double Pitch, double Throat, double Breath, double Tilt);

    static readonly Dictionary<string, Speaker> Speakers = new() { ["girl"] = new(405, 1.30, 0.045, 1.05), ["woman"] = new(275, 1.16, 0.045, 1.05), ["boy"] = new(330, 1.24, 0.04, 1), ["man"] = new(150, 1, 0.035, 0.90) };
    static readonly double[] Widths = [75, 95, 140, 190];
    /// <summary>
    /// Four resonances in hertz, in the order of Widths. A letter used in a Moment needs an entry
    /// here, or the lookup in Say throws.
    /// </summary>
    static readonly Dictionary<char, double[]> Vowels = new()
    {
        ['a'] = [760, 1250, 2600, 3500], ['e'] = [520, 1850, 2550, 3500], ['i'] = [300, 2250, 3000, 3600], ['o'] = [500, 880, 2500, 3400], ['u'] = [330, 900, 2350, 3350], ['A'] = [640, 1200, 2500, 3450], ['n'] = [270, 1150, 2300, 3300],
    };

    /// <summary>
    /// Times must rise within a cry, because Say searches for the pair of moments around the
    /// current time. Each cry starts and ends at level 0, so that it does not click.
    /// </summary>
    static readonly Dictionary<string, Moment[]> Cries = new()
    {
        ["effort"] = [new(0, 0, 0, 1, 'i'), new(0.035, 2, 0.45, 0.9, 'i'), new(0.07, 5, 0.85, 0.2, 'e'), new(0.12, 7, 1, 0.06, 'a'), new(0.20, 5, 0.8, 0.08, 'a'), new(0.29, -1, 0, 0.5, 'A')],
        ["attack"] = [new(0, 1, 0, 0.3, 'e'), new(0.03, 4, 0.9, 0.1, 'e'), new(0.10, 7, 1, 0.05, 'e'), new(0.17, 6, 0.8, 0.06, 'i'), new(0.25, 1, 0, 0.4, 'i')],
        ["surprise"] = [new(0, -1, 0, 0.5, 'e'), new(0.04, 0, 0.7, 0.15, 'e'), new(0.12, 1, 0.8, 0.06, 'e'), new(0.24, 6, 1, 0.05, 'e'), new(0.34, 10, 0.8, 0.08, 'e'), new(0.42, 11, 0, 0.5, 'e')],
        ["laugh"] = [new(0, 3, 0, 0.4, 'e'), .. Enumerable.Range(0, 5).SelectMany(static i => Ha(i * 0.135, (double[])[4, 5.5, 4.5, 3, 1.5], i)), new(0.74, 0, 0, 1, 'e')],
        ["pain"] = [new(0, 3, 0, 0.5, 'A'), new(0.02, 5, 0.9, 0.2, 'A'), new(0.07, 4, 1, 0.08, 'A'), new(0.15, 0, 0.65, 0.15, 'u'), new(0.24, -3, 0.2, 0.6, 'u'), new(0.32, -4, 0, 1, 'u')],
        ["cheer"] = [new(0, 2, 0, 0.2, 'i'), new(0.04, 3, 0.7, 0.08, 'i'), new(0.13, 7, 1, 0.05, 'a'), new(0.26, 9, 1, 0.05, 'a'), new(0.42, 8, 0.9, 0.05, 'e'), new(0.56, 7, 0.7, 0.07, 'i'), new(0.68, 4, 0, 0.5, 'i')],
        ["defeat"] = [new(0, 4, 0, 0.4, 'a'), new(0.04, 5, 0.9, 0.12, 'a'), new(0.2, 3, 0.85, 0.1, 'a'), new(0.45, -1, 0.5, 0.25, 'A'), new(0.65, -4, 0.15, 0.7, 'A'), new(0.8, -5, 0, 1, 'A')],
        ["hum"] = [new(0, -2, 0, 0.3, 'n'), new(0.04, -1, 0.7, 0.05, 'n'), new(0.12, 0, 0.9, 0.03, 'n'), new(0.22, 4, 0.8, 0.03, 'n'), new(0.32, 5, 0, 0.2, 'n')],
    };

    /// <summary>
    /// One syllable: a breathy onset, a clear middle, a faint breathy end. It ends 0.10 after its
    /// start and the next begins 0.135 after it, so the times still rise.
    /// </summary>
    static Moment[] Ha(double at, double[] pitches, int i)
    {
        // Gives 0.8, 0.87, 0.74, 0.61 and 0.48: the second syllable is the loudest, then the laugh
        // runs out.
        var level = i == 0 ? 0.8 : 1 - 0.13 * i;
        return [new(at + 0.025, pitches[i] + 0.8, level, 0.25, 'e'), new(at + 0.065, pitches[i], level * 0.9, 0.08, i % 2 == 0 ? 'e' : 'a'), new(at + 0.10, pitches[i] - 1.5, level * 0.22, 0.85, 'e')];
    }

    // What is to be heard at each number; people who are asked for a line without a cry of its own hum.
    static string CryOf(int line) => line switch
    {
        13 or 46 or 48 or 50 or 55 or 76 => "effort", 20 or 44 or 47 or 49 or 62 or 66 or 67 or 68 or 77 or 78 => "attack", 42 or 65 or 80 => "surprise", 23 or 43 or 69 => "laugh",
        26 or 53 or 54 or 56 or 57 or 58 => "pain", 31 or 32 or 45 or 51 or 72 or 73 or 74 or 81 or 82 => "cheer", 28 or 59 or 60 or 75 => "defeat", _ => "hum",
    };

    public static IEnumerable<ContentItem> All() =>
    [
        .. Speakers.SelectMany(static speaker => Enumerable.Range(1, LINES).Select(line => Item(speaker.Key, speaker.Value, line))),
        // The sound settings try the volume with these.
        .. ((int[])[1, 3, 9, 63]).Select(static line => Item("chara_g68", Speakers["girl"], line)),
    ];

    static ContentItem Item(string who, Speaker speaker, int line)
    {
        var id = $"voice_{who}_{line}";
        // The seed comes from the id, so two ids with the same cry and speaker still differ.
        return new(id, ["Sounds"], () => new BundleWriter().Sound(id, Say(speaker, Cries[CryOf(line)], new(Seed(id))).Ogg()).ToArray());
    }

    // No line is a copy of another: each has its own length and pitch.
    static Recording Say(Speaker speaker, Moment[] moments, Chance chance)
    {
        double longer = chance.Between(0.93f, 1.08f), higher = chance.White, wander = 0, tremble = 0, turn = 0, dull = 0;
        var voice = new float[(int)((moments[^1].Time * longer + 0.03) * RATE)];
        double[] levels = new double[PARTIALS + 1], phases = new double[PARTIALS + 1];
        var throat = new (double Low, double Band)[4];
        for (var start = 0; start < voice.Length; start += STEP)
        {
            // Dividing by the stretch turns the sample's time back into the cry's own time, in
            // which the moments are written.
            var time = start / (double)RATE / longer;
            // Stopping at the last pair but none beyond keeps i + 1 inside the table, even in the
            // 0.03 seconds after the final moment.
            var i = 0;
            while (i < moments.Length - 2 && moments[i + 1].Time < time) i++;
            var from = moments[i];
            var to = moments[i + 1];
            var x = Smooth(from.Time, to.Time, time);
            double Now(double a, double b) => a + (b - a) * x;
            // Both smooth the same kind of noise once per block: the small factor makes a slow
            // drift of pitch, the large one a quick tremor.
            wander += (chance.Normal - wander) * 0.012;
            tremble += (chance.Normal - tremble) * 0.25;
            // Twelve semitones double the pitch: 405 Hz raised by 7 gives about 607 Hz, before
            // drift and tremor.
            double pitch = speaker.Pitch * Math.Pow(2, (Now(from.Pitch, to.Pitch) + higher + wander * 1.4 + tremble * 0.16) / 12), level = Now(from.Level, to.Level), air = Now(from.Air, to.Air);
            double[] formants = [.. Enumerable.Range(0, 4).Select(k => Now(Vowels[from.Vowel][k], Vowels[to.Vowel][k]) * speaker.Throat)];
            formants[0] = Math.Max(formants[0], pitch * 1.02);                          // singers lift the first resonance with the pitch: no hollow notes
            var (nextLevels, nextPhases) = Partials(speaker, formants, pitch, level, level * (1 - air));
            // The first block has nothing to glide from, so it starts on its own values instead of
            // sliding up from zero strengths and phases.
            if (start == 0)
            {
                levels = nextLevels;
                phases = nextPhases;
            }
            for (var k = start; k < Math.Min(start + STEP, voice.Length); k++)
            {
                // Adding up the angle keeps the wave unbroken when the pitch changes between
                // blocks.
                turn += 2 * Math.PI * pitch / RATE;
                double share = (double)(k - start) / STEP, sum = 0, white = chance.White, breath = 0;
                // The phase takes the shorter way round: from 3.0 to -3.0 the difference of -6
                // becomes about 0.28. Partials that are silent at both ends of the block are
                // skipped.
                for (var h = 1; h <= PARTIALS; h++)
                    if (levels[h] + nextLevels[h] > 1e-5) sum += (levels[h] + (nextLevels[h] - levels[h]) * share) * Math.Sin(h * turn + phases[h] + Math.IEEERemainder(nextPhases[h] - phases[h], 2 * Math.PI) * share);
                dull += 0.25 * (white - dull);
                for (var f = 0; f < 4; f++)
                {
                    // One step of a resonant filter solved for its new band and low outputs; the
                    // tangent keeps its peak at the wanted frequency. The next line stores the
                    // state for the following sample.
                    double w = Math.Tan(Math.PI * formants[f] / RATE), q = 2.2 * Widths[f] * speaker.Throat / formants[f], v = (throat[f].Band + w * (white - dull - throat[f].Low)) / (1 + w * (w + q)), low = throat[f].Low + w * v;
                    throat[f] = (2 * low - throat[f].Low, 2 * v - throat[f].Band);
                    breath += q * v * (f == 0 ? 0.5 : 1);
                }
                // Under a voiced tone the breath pulses with the fundamental, between 0.1 and 1
                // times its strength; the share from Air stays steady.
                voice[k] = (float)(sum + breath * level * 1.1 * (air * 0.75 + speaker.Breath * (1 - air) * (0.55 + 0.45 * Math.Sin(turn))));
            }
            levels = nextLevels;
            phases = nextPhases;
        }
        var sound = new Recording(voice.Length + RATE / 8).Add(voice, 0).Filtered(Filter.Above(speaker.Pitch * 0.6)).Filtered(Filter.Shelf(3200, 4));
        sound.Add(Room.Answer(sound, 0.35, 0.5, 0.5), 0.10);
        // The gain is measured after filters and room, so that it counts what they changed.
        var gain = (float)Loudness.Factor(-19 - Loudness.Of(sound).Loudest);
        return sound.Each((s, _) => s * gain).Limited(-2);
    }

    /// <summary>Each partial weighted by the exact answer of four resonances in a row, so nothing rings or jumps.</summary>
    static (double[] Levels, double[] Phases) Partials(Speaker speaker, double[] formants, double pitch, double level, double gain)
    {
        var levels = new double[PARTIALS + 1];
        var phases = new double[PARTIALS + 1];
        var power = 0.0;
        for (var h = 1; h <= PARTIALS && h * pitch < 9500; h++)
        {
            var frequency = h * pitch;
            var answer = System.Numerics.Complex.One;
            // Strongest where the partial meets the resonance. The imaginary part is above zero
            // for any positive frequency, so the divisor cannot vanish.
            for (var k = 0; k < 4; k++) answer *= formants[k] * formants[k] / new System.Numerics.Complex(formants[k] * formants[k] - frequency * frequency, Widths[k] * speaker.Throat * (1 + pitch / 900) * frequency);
            levels[h] = answer.Magnitude * Math.Pow(h, -speaker.Tilt - 0.35 * (1 - level)) * (1 + Math.Pow(frequency / (3300 * speaker.Throat), 2) * 1.2) / (1 + Math.Pow(frequency / 6500, 4));
            phases[h] = answer.Phase;
            power += levels[h] * levels[h];
        }
        // Dividing by the root of the summed squares makes the total depend on gain and not on the
        // vowel. The tiny addend prevents a division by zero.
        for (var h = 1; h <= PARTIALS; h++) levels[h] *= gain * 0.5 / Math.Sqrt(power + 1e-9);
        return (levels, phases);
    }
}
