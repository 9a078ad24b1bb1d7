using System.Collections.Concurrent;

namespace Velto.Content;

using static Noise;
using static Struck;

/// <summary>All instruments by name.</summary>
static class Orchestra
{
    const int RATE = Recording.RATE, TABLE = 4096;

    /// <summary>Several players with the same waves; the louder, the brighter.</summary>
    /// <param name="Spectrum">The level of a partial by frequency, number and brightness: the body's resonances stay where they are while the pitch moves.</param>
    sealed record Players(int Count, double Detune, double Vibrato, double VibratoCents, double VibratoAfter, double Attack, double Release, double Breath, double Width, Func<double, int, double, double> Spectrum, double Short = 0, double Tremolo = 0, double Scoop = 0);

    static double Hump(double x, double at, double wide) => Math.Exp(-(x - at) * (x - at) / (wide * wide));
    static double Wood(double f, int h, double b) => Math.Pow(h, -1.05) * (0.55 + 0.55 * Hump(f, 290, 90) + 0.5 * Hump(f, 520, 140) + 0.55 * Hump(f, 1100, 350) + 0.45 * Hump(f, 2500, 800)) / Math.Sqrt(1 + Math.Pow(f / (1700 + 5200 * b), 4));
    static Func<double, int, double, double> Brass(double rest, double lift, double at, double wide, double slope, double dark, double bright) => (f, h, b) => (rest + lift * Hump(f, at, wide)) * Math.Pow(h, -slope) * Math.Exp(-f / (dark + bright * b));
    static Func<double, int, double, double> Reed(double share, params double[] levels) => (_, h, b) => h > levels.Length ? 0 : levels[h - 1] * Math.Pow(b * share + 1 - share, h - 1);
    static Func<double, int, double, double> Vowel(params (double At, double Wide, double Level)[] parts) => (f, h, b) => Math.Pow(h, -0.55) * (0.012 + parts.Sum(part => part.Level * Hump(f, part.At, part.Wide))) / (1 + Math.Pow(f / (2500 + 2500 * b), 3));

    static readonly Dictionary<string, Players> Sustained = new()
    {
        ["violins"] = new(7, 6.5, 5.4, 9, 0.25, 0.11, 0.28, 0.010, 0.75, Wood), ["celli"] = new(6, 6, 4.9, 8, 0.25, 0.12, 0.28, 0.008, 0.55, Wood), ["violin"] = new(2, 3, 5.5, 13, 0.28, 0.07, 0.20, 0.014, 0.20, Wood), ["cello"] = new(2, 3, 5.1, 12, 0.30, 0.08, 0.24, 0.010, 0.20, Wood),
        ["spic"] = new(6, 6, 0, 0, 1, 0.012, 0.10, 0.050, 0.70, Wood, Short: 0.16), ["trem"] = new(7, 7, 0, 0, 1, 0.10, 0.25, 0.030, 0.80, Wood, Tremolo: 11),
        ["horn"] = new(3, 4, 4.8, 3, 0.50, 0.055, 0.16, 0.004, 0.45, Brass(1, 0.9, 430, 260, 0.35, 420, 1050), Scoop: 14), ["trumpet"] = new(2, 3.5, 5.2, 6, 0.35, 0.030, 0.10, 0.005, 0.35, Brass(0.6, 0.9, 1250, 650, 0.25, 750, 1900), Scoop: 10),
        ["trombone"] = new(3, 4, 4.8, 3, 0.50, 0.040, 0.14, 0.004, 0.50, Brass(0.7, 0.8, 560, 300, 0.3, 480, 1500), Scoop: 12),
        ["flute"] = new(1, 0, 5.1, 9, 0.22, 0.045, 0.11, 0.045, 0, Reed(0.6, 1, 0.42, 0.20, 0.075, 0.035, 0.02, 0.012, 0.006), Scoop: 12), ["whistle"] = new(1, 0, 5.6, 10, 0.20, 0.025, 0.07, 0.050, 0, Reed(0.5, 1, 0.22, 0.14, 0.05, 0.03, 0.012), Scoop: 18),
        ["clarinet"] = new(1, 0, 4.8, 3, 0.40, 0.045, 0.10, 0.012, 0, Reed(0.5, 1, 0.04, 0.52, 0.05, 0.30, 0.06, 0.14, 0.05, 0.07, 0.03, 0.03)),
        ["oboe"] = new(1, 0, 5.2, 8, 0.25, 0.040, 0.10, 0.008, 0, static (f, h, b) => (0.35 + 1.1 * Hump(f, 1150, 420) + 0.5 * Hump(f, 2900, 600)) * Math.Pow(h, -0.5) * Math.Exp(-f / (1500 + 1800 * b))),
        ["aah"] = new(8, 9, 5, 16, 0.20, 0.20, 0.45, 0.020, 0.85, Vowel((750, 190, 1), (1150, 210, 0.62), (2850, 350, 0.16), (3600, 400, 0.08))), ["ooh"] = new(8, 8, 4.8, 13, 0.25, 0.26, 0.55, 0.018, 0.85, Vowel((380, 150, 1), (820, 170, 0.30), (2700, 350, 0.045))),
        ["pad"] = new(6, 10, 0.3, 4, 0, 0.60, 0.90, 0, 0.90, static (f, h, b) => Math.Pow(h, -1.35) / (1 + Math.Pow(f / (900 + 1500 * b), 2))),
    };

    static readonly int[] FiveTones = [0, 2, 4, 7, 9];
    static readonly ConcurrentDictionary<(string, int, bool), float[]> Tables = [];

    static float[] Table(string name, int key, bool isBright) => Tables.GetOrAdd((name, key, isBright), static wanted =>
    {
        var table = new double[TABLE];
        var power = 0.0;
        var pitch = Pitch(wanted.Item2);
        var chance = new Chance(Seed(wanted.Item1, wanted.Item2));
        for (var h = 1; h * pitch < 15500 && h < 500; h++)
        {
            var level = Sustained[wanted.Item1].Spectrum(h * pitch, h, wanted.Item3 ? 1 : 0.12);
            var phase = chance.White * 0.6;
            if (level < 1e-5) continue;
            power += level * level;
            for (var i = 0; i < TABLE; i++) table[i] += level * Math.Sin(phase + 2 * Math.PI * h * i / TABLE);
        }
        return [.. table.Append(table[0]).Select(x => (float)(x * 0.25 / Math.Sqrt(power / 2 + 1e-12)))];
    });

    public static void Play(Recording to, int at, string name, double key, double seconds, double force, bool slurred, double pan, Chance chance)
    {
        force = Math.Clamp(force, 0.05, 1);
        if (Sustained.TryGetValue(name, out var players)) Hold(to, at, name, players, key, seconds, force, slurred, pan, chance);
        else if (name == "starbell") to.Add(Bell(Pitch(key), force, 4, 0.85, 0.16, 0.95 * Low(key)), at, 0.8, pan - 0.12).Add(Bell(Pitch(key) * 1.0012, force, 2, 0.35, 0.30, 1.05 * Low(key)), at, 0.26, pan + 0.35);
        else to.Add(Once(name, key, seconds, force, chance), at, 1, pan);
    }

    /// <summary>Slow instruments begin before the beat.</summary>
    public static double Early(string name) => Sustained.TryGetValue(name, out var players) ? players.Attack * 0.45 : 0;

    // Low notes ring longer.
    static double Low(double key) => Math.Clamp(Math.Pow(220 / Pitch(key), 0.45), 0.45, 2);

    static float[] Once(string name, double key, double seconds, double force, Chance chance)
    {
        double f = Pitch(key), low = Low(key), hard = 0.3 + 0.7 * force;
        return name switch
        {
            "harp" => Struck.String(key, Math.Max(seconds, 1.6), force, 2.6 * low, 0.55 * low, 0.38, 0.55, 0.6, chance), "guitar" => Struck.String(key, seconds * 1.05, force, 2.1 * low, 0.35 * low, 0.24, 0.62, 0.25, chance),
            "pizz" => Struck.String(key, seconds, force, 0.55 * low, 0.10 * low, 0.30, 0.50, 0.15, chance), "bass" => Struck.String(key, seconds, force, 1.7 * low, 0.16, 0.33, 0.30, 0.12, chance),
            "piano" => Piano(key, seconds, force, chance), "epiano" => Bell(f, force, 1, 0.9, 0.5, 0.8 * low),
            "celesta" => Body(f, hard, 9, 1, null, 0.0009, 1, 0.42, 0.85 * low, 2, 0.05, 0.5 * low, 4, 0.10 * force, 0.20, 6.3, 0.03 * force, 0.06),
            "musicbox" => Body(f, hard, 9, 1, null, 0.0009, 1, 0.40, 0.75 * low, 2.003, 0.10, 0.5 * low, 5.4, 0.05 * force, 0.12, 8.9, 0.03 * force, 0.04),
            "glock" => Body(f, hard, 9, 1, null, 0.0009, 1, 0.40, 0.70, 2.76, 0.09 * force, 0.16, 5.40, 0.04 * force, 0.05), "marimba" => Body(f, hard, 9, 1, null, 0.0009, 1, 0.5, 0.30 * low, 3.93, 0.12 * force, 0.07, 9.2, 0.05 * force, 0.02),
            "timpani" => Sum(Body(f, hard, 9, 1, null, 0.0009, 1, 0.50, 0.75, 1.504, 0.26, 0.55, 1.98, 0.16, 0.40, 2.44, 0.08, 0.25, 0.53, 0.10, 0.12), Hiss(0.1, 0.015, 0.001, 0.5 * force * force, chance, Filter.Below(900))),
            "taiko" => Sum(Skin(72, 0.45, 0.22, force * 0.85, 1.5, 2200, chance), Body(205, 0.30 * force, 9, 1, null, 0.0009, 1, 1, 0.05, 1.63, 0.6, 0.035, 2.41, 0.35, 0.02)),
            "tom" => Skin(112, 0.40, 0.15, force, 1.2, 2800, chance), "frame" => Skin(138, 0.15, 0.12, force, 1.1, 3800, chance), "kick" => Skin(54, 0.9, 0.11, force, 0.25, 1200, chance),
            "snare" => Sum(Skin(190, 0.12, 0.045, force * 0.55, 0.2, 3000, chance), Hiss(0.30, 0.055 + 0.03 * force, 0.001, 0.42 * force, chance, Filter.Above(900), Filter.Below(8500), Filter.Bell(2200, 0.8, 4))),
            "shaker" => Hiss(0.16, 0.028, 0.016, 1.1 * force, chance, Filter.Around(6800, 1.1), Filter.Above(3500)), "hat" => Hiss(0.12, 0.020, 0.0015, 0.55 * force, chance, Filter.Above(6500), Filter.Below(13000)),
            "tamb" => Sum(Cymbal(0.22, 0.05, 0.004, 2600, force * 0.6, chance), Hiss(0.2, 0.04, 0.006, 0.7 * force, chance, Filter.Around(7800, 1.3))), "wood" => Body(900, force * 0.5, 9, 1, null, 0.0009, 1, 1, 0.018, 2.57, 0.3, 0.008),
            "tri" => Body(1, force * 0.18, 9, 1, null, 0.0009, 2480, 1, 0.9, 4140, 0.7, 0.7, 6270, 0.6, 0.5, 8350, 0.4, 0.35, 10900, 0.2, 0.2), "crash" => Cymbal(3.2, 0.95, 0.003, 340, force, chance),
            "swell" => Cymbal(Math.Min(3, seconds + 0.3), 3.5, Math.Clamp(seconds, 0.3, 2.7), 420, force * 0.7, chance),
            "chimes" => Enumerable.Range(0, 14).Select(i => Late(Body(Pitch(84 + key % 12 + FiveTones[i % 5] + 12 * (i / 5 % 2)), 0.10 * force, 9, 1, null, 0.0009, 1, 1, 0.35, 2.76, 0.3, 0.12), 0.045 * i)).Aggregate(Sum),
            _ => throw new ArgumentException($"Nobody plays the '{name}'."),
        };
    }

    static float[] Late(float[] sound, double seconds) => [.. new float[(int)(seconds * RATE)], .. sound];

    // Two strings a hair apart, one of which dies early; each partial a little sharper than the last.
    static float[] Piano(double key, double seconds, double force, Chance chance)
    {
        double f = Pitch(key), stiff = 0.00025 * Math.Pow(f / 261, 1.3), decay = 1.9 * Math.Pow(261 / f, 0.6);
        List<double> tones = [];
        for (var h = 1; h <= 26 && h * f < 8000; h++)
        {
            double level = (0.25 + Math.Abs(Math.Sin(h * Math.PI / 7.7))) * Math.Exp(-h * f / (550 + 1900 * force)) * Math.Pow(h, -0.3) * 0.15, ratio = h * Math.Sqrt(1 + stiff * h * h), time = decay / (1 + 0.22 * h);
            tones.AddRange([ratio * 1.0003, level, time * 0.45, ratio * 0.9997, level, time]);
        }
        return Body(f, 0.25 + 0.75 * force, seconds, 0.25, chance, 0.003 + 0.005 * (1 - force), [.. tones]);
    }

    static void Hold(Recording to, int at, string name, Players players, double key, double seconds, double force, bool slurred, double pan, Chance chance)
    {
        const int STEP = 32;
        if (players.Short > 0) seconds = Math.Min(seconds, players.Short * (1.1 - 0.2 * force));
        var attack = Math.Min(players.Attack * (slurred ? 0.7 : 1) * (1.35 - 0.6 * force), Math.Max(0.008, seconds * 0.6));
        var level = Swell(players, seconds, attack);
        var pitch = Pitch(key);
        var loud = 0.28 + 0.72 * force;
        var most = Math.Clamp(0.08 + 0.85 * force * force, 0, 1);
        float[] dark = Table(name, (int)Math.Round(key), false), bright = Table(name, (int)Math.Round(key), true);
        var voice = new float[level.Length];
        for (var player = 0; player < players.Count; player++)
        {
            var isLeader = players.Count < 5 && player == 0;
            double apart = players.Count == 1 || isLeader ? chance.Normal * 1.2 : ((double)player / (players.Count - 1) * 2 - 1) * players.Detune + chance.Normal * 1.3;
            double vibrato = players.Vibrato * (1 + 0.07 * chance.Normal), deep = players.VibratoCents * (1 + 0.2 * chance.Normal), start = chance.Next() * 2 * Math.PI, drift = 0.35 + 0.5 * chance.Next(), phase = chance.Next() * TABLE, shake = players.Tremolo * (1 + 0.06 * chance.Normal);
            var place = players.Count > 1 ? pan + players.Width * ((double)(player * 5 % players.Count) / (players.Count - 1) - 0.5) * 2.2 : pan;
            var gain = loud * (players.Count > 4 ? 1 / Math.Sqrt(players.Count) : isLeader ? 0.85 : 0.31);                     // few players: one leads, or they beat against each other
            for (var i = 0; i < voice.Length; i += STEP)
            {
                double t = (double)i / RATE, moves = Smooth(players.VibratoAfter * 0.6, players.VibratoAfter * 1.8 + 0.01, t), swing = Math.Sin(2 * Math.PI * vibrato * t + start);
                var cents = apart + deep * moves * swing + 1.6 * Math.Sin(2 * Math.PI * drift * t + start * 3) - (slurred ? 0.3 : 1) * players.Scoop * Math.Exp(-t / 0.028);
                double forward = pitch * Math.Pow(2, cents / 1200) * TABLE / RATE, alive = players.Count == 1 ? 1 + 0.09 * moves * swing : 1;
                if (shake > 0) alive *= 0.62 + 0.38 * Math.Sin(2 * Math.PI * shake * t + start);
                for (var k = i; k < Math.Min(i + STEP, voice.Length); k++)
                {
                    var cell = (int)phase;
                    var share = (float)(phase - (int)phase);
                    float low = dark[cell] + share * (dark[cell + 1] - dark[cell]), high = bright[cell] + share * (bright[cell + 1] - bright[cell]);
                    voice[k] = (low + (float)(most * (0.35 + 0.65 * level[k])) * (high - low)) * level[k] * (float)alive;
                    phase = (phase + forward) % TABLE;
                }
            }
            to.Add(voice, at + (players.Count > 1 ? (int)(chance.Next() * 0.012 * RATE) : 0), gain, place);
        }
        if (players.Breath <= 0) return;
        Filter around = Filter.Around(Math.Min(pitch * 2, 5000), 0.8), above = Filter.Above(pitch * 0.8);
        var air = new float[level.Length];
        for (var i = 0; i < air.Length; i++) air[i] = (float)(above.Run(around.Run(chance.White)) * level[i] * players.Breath * loud * (1 + 2.2 * Math.Exp(-i / (0.05 * RATE))));
        to.Add(air, at, 1, pan);
    }

    static float[] Swell(Players players, double seconds, double attack)
    {
        var level = new float[(int)((seconds + players.Release) * RATE)];
        for (var i = 0; i < level.Length; i++)
        {
            double t = (double)i / RATE, now = Smooth(0, attack, t), swell = 0.08 + 0.16 * Math.Min(1, seconds / 2);
            now *= players.Short > 0 ? Math.Exp(-t / (players.Short * 0.9)) : 1 - swell + swell * Math.Sin(Math.PI * Math.Min(1, t / Math.Max(seconds, 0.5)));
            level[i] = (float)(now * (1 - Smooth(seconds, seconds + players.Release, t)));
        }
        return level;
    }
}
