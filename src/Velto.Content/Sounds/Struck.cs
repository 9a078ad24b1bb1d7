/*
 * Synthesises single notes and noises as mono float arrays at Recording.RATE. String sends a pluck
 * round a delay loop, Body and Bell compute tones, Hiss filters noise, and Skin and Cymbal join
 * tones and Hiss through Sum. Ends shapes the start and the end of each, so that they do not
 * click. Random numbers come only from the Chance passed in, so the order in which they are drawn
 * is part of the result.
 */
namespace Velto.Content;

using static Noise;

/// <summary>Strings that are plucked, and bodies that are struck.</summary>
static class Struck
{
    const int RATE = Recording.RATE;

    /// <summary>A delay loop whose losses are set by two decay times: at the pitch, and high up.</summary>
    public static float[] String(double key, double seconds, double force, double decay, double decayHigh, double place, double bright, double release, Chance chance)
    {
        double pitch = Pitch(key), high = 2 * Math.PI * Math.Max(2500, 2.5 * pitch) / RATE, own = 2 * Math.PI * pitch / RATE;
        // The loop turns pitch times a second, so keeping 10^(-3 / (pitch * decay)) each time
        // leaves a thousandth after decay seconds. loss is the extra loss wanted at the high
        // frequency, and pole is the one-pole low-pass that has it there, up to 0.95. The 0.999999
        // keeps 1 - squared, a divisor below, from being zero.
        double loss = Math.Pow(10, -3 / (pitch * decayHigh)) / Math.Pow(10, -3 / (pitch * decay)), squared = Math.Min(loss * loss, 0.999999), a = 1 - squared * Math.Cos(high);
        var pole = Math.Clamp((a - Math.Sqrt(Math.Max(0, a * a - (1 - squared) * (1 - squared)))) / (1 - squared), 0, 0.95);
        var total = RATE / pitch - Math.Atan2(pole * Math.Sin(own), 1 - pole * Math.Cos(own)) / own;
        // The line holds whole samples only, so the all-pass adds the remaining 0.3 to 1.3 and
        // keeps the string in tune. At 440 Hz with pole 0, total is 100.23, length 99 and rest
        // 1.23.
        var length = (int)(total - 0.3);
        double rest = total - length, allPass = Math.Sin((1 - rest) * own / 2) / Math.Sin((1 + rest) * own / 2), gain = Math.Pow(10, -3 / (pitch * decay)) / ((1 - pole) / Math.Sqrt(1 - 2 * pole * Math.Cos(own) + pole * pole));

        var line = new double[length];
        double soft = 1 - Math.Exp(-2 * Math.PI * (500 + 6500 * bright * (0.35 + 0.65 * force)) / RATE), z1 = 0, z2 = 0;
        // The second round overwrites the first, once the two filters have settled, so that the
        // start of the line follows on from its end. The bare pulse sums to zero: with place 0.25,
        // a quarter of the line gets 2 and the rest -0.667.
        for (var i = 0; i < length * 2; i++)
        {
            z1 += soft * ((i % length < place * length ? 1 / place : -1 / (1 - place)) * 0.5 + 0.22 * chance.White - z1);
            z2 += soft * (z1 - z2);
            line[i % length] = z2;
        }
        // An offset would go round the loop with the tone, so it is taken out. Each pluck then
        // starts equally strong, and the 1e-9 prevents a division by zero.
        var mean = line.Average();
        var level = Math.Sqrt(line.Average(x => (x - mean) * (x - mean))) + 1e-9;
        for (var i = 0; i < length; i++) line[i] = (line[i] - mean) / level * 0.3;

        var sound = new float[Math.Min((int)((seconds + release) * RATE), (int)(decay * 1.1 * RATE))];
        double low = 0, lastIn = 0, lastOut = 0;
        for (var i = 0; i < sound.Length; i++)
        {
            var x = line[i % length];
            low = (1 - pole) * x + pole * low;
            var passed = allPass * gain * low + lastIn - allPass * lastOut;
            lastIn = gain * low;
            lastOut = passed;
            line[i % length] = passed;
            sound[i] = (float)(x * (0.3 + 0.7 * force) * Ends(i, sound.Length, seconds, release, 0.0015));
        }
        return sound;
    }

    /// <summary>A sum of dying tones. Each has three numbers: its share of the pitch, its level, and the seconds until it has lost two thirds.</summary>
    public static float[] Body(double pitch, double force, double seconds, double release, Chance? chance, double attack, params ReadOnlySpan<double> tones)
    {
        double longest = 0;
        for (var i = 2; i < tones.Length; i += 3) longest = Math.Max(longest, tones[i]);
        // At 6.5 decay times a tone is down to e^-6.5, about 0.0015, so a longer array would hold
        // next to nothing.
        var sound = new float[(int)(Math.Min(seconds + release, longest * 6.5) * RATE)];
        for (var i = 0; i < tones.Length; i += 3)
        {
            var turn = 2 * Math.PI * pitch * tones[i] / RATE;
            // Leaves out tones above about 18250 Hz; past half the rate they would fold back as
            // lower ones.
            if (turn > 2.6) continue;
            var (sin, cos) = Math.SinCos(turn);
            var dying = Math.Exp(-1 / (tones[i + 2] * RATE));
            var (y, x) = Math.SinCos(chance is null ? 0 : chance.Next() * 2 * Math.PI);
            x = x * tones[i + 1] * force;
            y = y * tones[i + 1] * force;
            for (int k = 0, end = Math.Min(sound.Length, (int)(tones[i + 2] * 7 * RATE)); k < end; k++)
            {
                // The point (x, y) is turned and shrunk a little for each sample, which gives a
                // dying sine without a call to Sin. Without a Chance it starts at phase 0.
                sound[k] += (float)y;
                (x, y) = ((x * cos - y * sin) * dying, (y * cos + x * sin) * dying);
            }
        }
        for (var i = 0; i < sound.Length; i++) sound[i] *= (float)Ends(i, sound.Length, seconds, release, attack);
        return sound;
    }

    /// <summary>
    /// Multiplies a rise over attack, a fall after seconds that is at e^-4 when release is over,
    /// and a straight fade across the last 400 samples. Passing 99 seconds keeps the fall out of
    /// shorter sounds. attack must be above zero, or the first sample becomes 0 / 0.
    /// </summary>
    static double Ends(int i, int length, double seconds, double release, double attack)
    {
        var t = (double)i / RATE;
        return Math.Min(1, t / attack) * (t > seconds ? Math.Exp(-(t - seconds) / (release * 0.25)) : 1) * Math.Min(1, (length - i) / 400.0);
    }

    /// <summary>A bell: one tone bends another. Whole ratios keep it sweet.</summary>
    public static float[] Bell(double pitch, double force, double ratio, double bend, double bendTime, double decay)
    {
        var sound = new float[(int)(decay * 6 * RATE)];
        // Keeps the swing in pitch within 9000 Hz, so high bells bend less: 1000 Hz with ratio 3
        // allows a bend of 3.
        bend = Math.Min(bend, 9000 / (pitch * ratio));
        for (var i = 0; i < sound.Length; i++)
        {
            double t = (double)i / RATE, turn = 2 * Math.PI * pitch * t;
            sound[i] = (float)(0.4 * (0.3 + 0.7 * force) * Math.Sin(turn + bend * (0.4 + 0.6 * force) * Math.Exp(-t / bendTime) * Math.Sin(ratio * turn)) * Math.Exp(-t / decay) * Ends(i, sound.Length, 99, 1, 0.002));
        }
        return sound;
    }

    public static float[] Hiss(double seconds, double decay, double attack, double gain, Chance chance, params Filter[] filters)
    {
        var sound = new float[(int)(seconds * RATE)];
        for (var i = 0; i < sound.Length; i++)
        {
            var x = chance.White;
            for (var k = 0; k < filters.Length; k++) x = filters[k].Run(x);
            var t = (double)i / RATE;
            sound[i] = (float)(x * gain * Math.Exp(-Math.Max(0, t - attack) / decay) * Ends(i, sound.Length, 99, 1, attack));
        }
        return sound;
    }

    /// <summary>A drum's skin: the pitch falls while it swings, and the stick is heard.</summary>
    public static float[] Skin(double pitch, double drop, double decay, double force, double stick, double stickPitch, Chance chance)
    {
        (double Ratio, double Level)[] overtones = [(1, 1), (1.59, 0.70), (2.14, 0.52), (2.30, 0.40), (2.65, 0.26), (2.92, 0.18)];
        var sound = new float[(int)(decay * 6 * RATE)];
        pitch *= 1 + 0.012 * chance.Normal;
        double turn = 0;
        for (var i = 0; i < sound.Length; i++)
        {
            var t = (double)i / RATE;
            var sum = 0.0;
            // The angle is summed step by step because the pitch moves. With drop 0.5 and force 1
            // it starts at 1.5 times the pitch and is at 1.18 after 35 milliseconds.
            turn += 2 * Math.PI * pitch * (1 + drop * force * Math.Exp(-t / 0.035)) / RATE;
            for (var k = 0; k < overtones.Length; k++) sum += overtones[k].Level * (k == 0 ? 1 : 0.5 + 0.5 * force) * Math.Sin(turn * overtones[k].Ratio) * Math.Exp(-t * (1 + 0.8 * k) / decay);
            sound[i] = (float)(sum * 0.5 * force * Ends(i, sound.Length, 99, 1, 0.0012));
        }
        return Sum(sound, Hiss(0.12, 0.018, 0.0008, stick * force * force, chance, Filter.Below(stickPitch), Filter.Above(120)));
    }

    /// <summary>Dense tones without order, and air above them; the top dies first.</summary>
    public static float[] Cymbal(double seconds, double decay, double attack, double low, double force, Chance chance)
    {
        var tones = new double[210];
        for (var i = 0; i < tones.Length; i += 3)
        {
            // Body gets a pitch of 1 below, so these are plain Hz: 70 tones from low to 28 * low,
            // spread evenly by ratio. At the top the decay is sqrt(3 / 30), about 0.32 of that at
            // low, before the random factor.
            var pitch = low * Math.Pow(28, chance.Next());
            tones[i] = pitch;
            tones[i + 1] = 0.045 * Math.Pow(pitch / low, -0.15);
            tones[i + 2] = decay * Math.Sqrt(low * 3 / (pitch + low * 2)) * chance.Between(0.7f, 1.3f);
        }
        return Sum(Body(1, force, seconds, 0.3, chance, attack, tones), Hiss(seconds, decay * 0.45, attack, 0.20 * force, chance, Filter.Above(4200), Filter.Below(12500)));
    }

    /// <summary>
    /// Adds the shorter array into the longer and returns that same array, so an argument is
    /// changed: pass only arrays that are not needed afterwards.
    /// </summary>
    public static float[] Sum(float[] a, float[] b)
    {
        if (a.Length < b.Length) (a, b) = (b, a);
        for (var i = 0; i < b.Length; i++) a[i] += b[i];
        return a;
    }
}
