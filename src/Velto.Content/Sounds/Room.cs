/*
 * Computes the reverberation of a stereo sound and returns only that, as long as the input, so the
 * caller mixes it with the dry sound and a tail past the end is cut. The input is delayed,
 * filtered, smeared by Spreading and fed into eight delay lines, whose outputs are damped, mixed
 * with one another and written back. A few early echoes are taken from the delayed input directly.
 */
namespace Velto.Content;

/// <summary>What walls give back: eight paths of different length that feed each other.</summary>
static class Room
{
    static readonly int[] Paths = [1187, 1489, 1783, 2063, 2377, 2677, 2999, 3343], Spread = [142, 379], Early = [331, 887, 1583, 2393];

    /// <param name="decay">Seconds until it is a thousandth.</param>
    public static Recording Answer(Recording sound, double decay, double size = 0.8, double damping = 0.35, double delay = 0.008)
    {
        const int COUNT = 8;
        var answer = new Recording(sound.Length);
        var lines = Paths.Select(path => new float[(int)(path * size)]).ToArray();
        // One trip through a line costs in proportion to its length, so short and long lines die
        // together: 949 samples at a decay of 1 second keep 10^(-3 * 949 / 44100), about 0.86, and
        // 46.5 such trips leave 0.001.
        var keeps = lines.Select(line => (float)Math.Pow(10, -3.0 * line.Length / (decay * Recording.RATE))).ToArray();
        float[][] spreads = [.. Spread.Select(static length => new float[length]), .. Spread.Select(static length => new float[length + 23])];
        var soft = new float[COUNT];
        var sent = new float[COUNT];
        var wait = (int)(delay * Recording.RATE);
        Filter lowLeft = Filter.Above(200), lowRight = Filter.Above(200);
        var left = new float[sound.Length];
        var right = new float[sound.Length];
        for (var i = wait; i < sound.Length; i++)
        {
            left[i] = (float)lowLeft.Run(sound.Left[i - wait]);
            right[i] = (float)lowRight.Run(sound.Right[i - wait]);
        }
        for (var i = 0; i < sound.Length; i++)
        {
            float a = Spreading(spreads[1], Spreading(spreads[0], left[i], i), i), b = Spreading(spreads[3], Spreading(spreads[2], right[i], i), i), outLeft = 0, outRight = 0;
            for (var k = 0; k < COUNT; k++)
            {
                soft[k] += (1 - (float)damping) * (lines[k][i % lines[k].Length] - soft[k]);
                sent[k] = soft[k] * keeps[k];
                if (k % 2 == 0) outLeft += k % 4 == 0 ? sent[k] : -sent[k]; else outRight += k % 4 == 1 ? sent[k] : -sent[k];
            }
            // Three rounds of sums and differences spread each line over all eight. The 0.35355
            // below is 1 / sqrt(8) and keeps the energy level, so that the loop loses only through
            // keeps and damping.
            for (var half = 1; half < COUNT; half *= 2)
                for (var k = 0; k < COUNT; k++)
                    if ((k & half) == 0) (sent[k], sent[k | half]) = (sent[k] + sent[k | half], sent[k] - sent[k | half]);
            for (var k = 0; k < COUNT; k++) lines[k][i % lines[k].Length] = sent[k] * 0.35355f + (k % 2 == 0 ? a : b) * 0.5f;
            for (var k = 0; k < Early.Length; k++)
            {
                var then = i - Early[k];
                var gain = 0.16f - 0.03f * k;
                if (then >= 0) outLeft += gain * left[then];
                if (then >= 131) outRight += gain * right[then - 131];
            }
            answer.Left[i] = outLeft * 0.7f;
            answer.Right[i] = outRight * 0.7f;
        }
        return answer;
    }

    /// <summary>
    /// An all-pass: it turns a click into a train of echoes without favouring a pitch. The line is
    /// a ring, so the old value must be read before its slot is overwritten.
    /// </summary>
    static float Spreading(float[] line, float x, int i)
    {
        var old = line[i % line.Length];
        var kept = x + 0.62f * old;
        line[i % line.Length] = kept;
        return old - 0.62f * kept;
    }
}
