namespace Velto.Content;

using static Noise;

/// <summary>Tools for sound effects: gliding tones, air through a moving band, struck bodies, grains, instruments and a room.</summary>
/// <param name="higher">Factor for every frequency, and <paramref name="longer"/> for every time: variants of a recipe need nothing else.</param>
sealed class Bench(double seconds, uint seed, double higher = 1, double longer = 1)
{
    const int RATE = Recording.RATE;

    public Recording Sound { get; private set; } = new(seconds * longer);
    public Chance Chance { get; } = new(seed);

    static double Level(double t, double seconds, double attack, double decay) => (t < attack ? Smooth(0, attack, t) : decay > 0 ? Math.Exp(-(t - attack) / decay) : 1) * Smooth(0, Math.Min(0.02, seconds * 0.3), seconds - t);
    int At(double time) => (int)(time * longer * RATE);

    /// <param name="curve">Above 1 it glides late, below 1 early.</param>
    /// <param name="tilt">How quickly the partials get softer.</param>
    public Bench Tone(double at, double from, double to, double seconds, double gain, double attack = 0.003, double decay = 0, int partials = 1, double tilt = 1.5, double pan = 0, double curve = 1, double vibrato = 0, double vibratoHz = 6)
    {
        seconds *= longer;
        decay *= longer;
        from *= higher;
        to *= higher;
        var tone = new float[(int)(seconds * RATE)];
        var turn = Chance.Next() * 2 * Math.PI;
        for (var i = 0; i < tone.Length; i++)
        {
            double t = (double)i / RATE, pitch = from * Math.Pow(to / from, Math.Pow(t / seconds, curve)) * (1 + vibrato * Math.Sin(2 * Math.PI * vibratoHz * t)), sum = 0;
            turn += 2 * Math.PI * pitch / RATE;
            for (var h = 1; h <= partials && h * pitch < 16000; h++) sum += Math.Sin(h * turn) * Math.Pow(h, -tilt);
            tone[i] = (float)(sum * gain * Level(t, seconds, attack, decay));
        }
        Sound.Add(tone, At(at), 1, pan);
        return this;
    }

    /// <param name="narrow">How narrow the band is.</param>
    /// <param name="hump">Above 0: it swells and goes like something that passes.</param>
    public Bench Air(double at, double from, double to, double seconds, double gain, double narrow = 1.5, double attack = 0.005, double decay = 0, double panFrom = 0, double panTo = 0, double curve = 1, double hump = 0, double flutter = 0, double flutterHz = 14)
    {
        seconds *= longer;
        decay *= longer;
        from *= higher;
        to *= higher;
        double left1 = 0, left2 = 0, right1 = 0, right2 = 0, shaking = 0;
        for (int i = 0, start = At(at), end = Math.Min((int)(seconds * RATE), Sound.Length - start); i < end; i++)
        {
            double t = (double)i / RATE, w = Math.Tan(Math.PI * Math.Min(from * Math.Pow(to / from, Math.Pow(t / seconds, curve)), 18000) / RATE), d = 1 / (1 + w * (w + 1 / narrow)), both = Chance.White, apart = Chance.White * 0.5;
            shaking += (Chance.White - shaking) * flutterHz / RATE * 6;
            var level = (hump > 0 ? Math.Pow(Math.Sin(Math.PI * Math.Pow(t / seconds, hump)), 2) : Level(t, seconds, attack, decay)) * gain * 2.24 * Math.Sqrt(narrow) * Math.Max(0, 1 + flutter * shaking * 12);
            var (sin, cos) = Math.SinCos((panFrom + (panTo - panFrom) * t / seconds + 1) * Math.PI / 4);
            Sound.Left[start + i] += (float)(Band(both + apart, ref left1, ref left2) * level * cos);
            Sound.Right[start + i] += (float)(Band(both - apart, ref right1, ref right2) * level * sin);

            double Band(double x, ref double s1, ref double s2)
            {
                double v1 = d * (s1 + w * (x - s2)), v2 = s2 + w * v1;
                s1 = 2 * v1 - s1;
                s2 = 2 * v2 - s2;
                return v1 / narrow;
            }
        }
        return this;
    }

    public Bench Body(double at, double pitch, double gain, double pan, params double[] tones)
    {
        Sound.Add(Struck.Body(pitch * higher, 1, 9, 1, null, 0.0009, [.. tones.Select((x, i) => i % 3 == 2 ? x * longer : x)]), At(at), gain, pan);
        return this;
    }

    public Bench Hit(double at, string instrument, double key, double gain, double seconds = 0.3, double force = 0.8, double pan = 0)
    {
        var played = new Recording(Sound.Length);
        Orchestra.Play(played, At(at), instrument, key + Math.Round(12 * Math.Log2(higher)), seconds * longer, force, false, pan, Chance);
        Sound.Add(played, gain);
        return this;
    }

    /// <summary>Several notes, one after the other, from left to right; without a step a chord.</summary>
    public Bench Run(double at, double step, string instrument, double gain, double seconds, double force, params ReadOnlySpan<int> keys)
    {
        for (var i = 0; i < keys.Length; i++) Hit(at + step * i, instrument, keys[i], gain, seconds, force, step > 0 ? 0.8 * i / keys.Length - 0.4 : 0);
        return this;
    }

    /// <summary>What all blows begin with.</summary>
    public Bench Blow(double hard) => Thump(0, 78, 0.55 * hard, 0.05 + 0.03 * hard, 1.4).Air(0, 2600, 700, 0.14, 0.5, 0.8, 0.001, 0.022);
    public Bench Coin(double at, double pitch, double gain, double pan) => Body(at, pitch, gain, pan, 1, 0.5, 0.09, 1.52, 0.35, 0.06, 2.43, 0.3, 0.045, 3.6, 0.2, 0.03);
    public Bench Step(double at, double force) => Thump(at, 100, 0.35 * force, 0.022, 0.9).Air(at, 1420, 700, 0.05, 0.5 * force, 0.9, 0.0015, 0.011).Air(at + 0.035, 2900, 2100, 0.05, 0.16 * force, 1, 0.004, 0.010);

    /// <summary>A low knock with a falling pitch.</summary>
    public Bench Thump(double at, double pitch, double gain, double decay = 0.09, double drop = 1.2) => Tone(at, pitch * (1 + drop), pitch, decay * 5, gain, 0.0015, decay, 2, 2.2, 0, 0.25);

    /// <summary>Drops, sparks, pebbles, embers.</summary>
    public Bench Grains(double at, double seconds, int count, double low, double high, double gain, double decay, double rise = 0, double thin = 1)
    {
        for (var i = 0; i < count; i++)
        {
            double t = seconds * Math.Pow(Chance.Next(), thin), pitch = low * Math.Pow(high / low, Chance.Next());
            Tone(at + t, pitch, pitch * (1 + rise * (0.6 + 0.8 * Chance.Next())), decay * 5, gain * (0.35 + 0.65 * Chance.Next()) * (1 - 0.5 * t / seconds), 0.0012, decay * (0.6 + 0.8 * Chance.Next()), 1, 1, Chance.White * 0.8);
        }
        return this;
    }

    public Bench Crackle(double at, double seconds, double perSecond, double gain, double pitch = 3000)
    {
        for (var t = 0.0; (t -= Math.Log(Chance.Next() + 1e-9) / perSecond) < seconds;)
            Air(at + t, pitch * (0.6 + 0.9 * Chance.Next()), pitch * 0.5, 0.03, gain * Math.Pow(Chance.Next(), 2.2), 1.2, 0.0005, 0.003 + 0.005 * Chance.Next(), Chance.White * 0.6);
        return this;
    }

    public Bench Below(double pitch) { Sound.Filtered(Filter.Below(pitch)); return this; }
    public Bench Drive(double hard) { Sound.Each((x, _) => (float)(Math.Tanh(x * hard) / hard)); return this; }
    public Bench Room(double decay, double wet, double size = 0.8) { Sound.Add(Content.Room.Answer(Sound, decay, size), wet); return this; }

    /// <summary>A rough voice with flutter, for everything with teeth.</summary>
    public Bench Growl(double at, double seconds, double from, double over, double to, double gain, double throat, double rough, double breath)
    {
        var growl = new float[(int)(seconds * RATE)];
        var formants = ((double[])[520, 1150, 2300, 3200]).Select(f => Filter.Around(f * throat, f * throat / 317)).ToArray();
        var soft = Filter.Below(3200);
        double turn = 0, flutter = 0, uneven = 0;
        for (var i = 0; i < growl.Length; i++)
        {
            double t = (double)i / growl.Length, pitch = t < 0.35 ? from * Math.Pow(over / from, Smooth(0, 0.35, t)) : over * Math.Pow(to / over, Smooth(0.35, 1, t)), sum = 0;
            uneven += (Chance.White - uneven) * 0.004;
            turn += 2 * Math.PI * pitch * (1 + 1.1 * uneven) / RATE;
            flutter += 2 * Math.PI * rough * (1 + 4 * uneven) / RATE;
            for (var h = 1; h <= 24 && h * pitch < 7000; h++) sum += Math.Sin(h * turn + 0.4 * h * h) * Math.Pow(h, -0.75);
            var x = (sum * 0.28 + soft.Run(Chance.White) * breath) * (0.62 + 0.38 * Math.Sin(flutter)) * Smooth(0, 0.12, t) * Smooth(1, 0.6, t);
            var heard = x * 0.22;
            for (var k = 0; k < formants.Length; k++) heard += formants[k].Run(x) * (1.2 - 0.2 * k);
            growl[i] = (float)(heard * gain);
        }
        Sound.Add(growl, At(at));
        return this;
    }

    /// <summary>Without rumble and silence, as loud as it shall be. The loudest 400 milliseconds count; the ends of a loop flow into each other.</summary>
    public Recording Finish(double loudest, double peak, bool loops)
    {
        var sound = Sound.Filtered(Filter.Above(35));
        var end = sound.Length;
        if (!loops)
        {
            var least = sound.Peak * 0.0015f;
            while (end > 500 && MathF.Abs(sound.Left[end - 1]) < least && MathF.Abs(sound.Right[end - 1]) < least) end--;
            sound = sound.Part(0, end);
            sound.Each((x, i) => x * (float)Smooth(0, Math.Min(end / 4, 2600), end - 1 - i));
        }
        var measured = Loudness.Of(new Recording(Math.Max(sound.Length, RATE / 2)).Add(sound)).Loudest;
        var gain = (float)Loudness.Factor(Math.Min(loudest - measured, peak + 6.5 - 20 * Math.Log10(sound.Peak + 1e-9)));
        return sound.Each((x, _) => x * gain).Limited(peak);
    }
}
