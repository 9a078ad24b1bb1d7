namespace Velto.Content;

/// <summary>Which notes of a chord a group plays: of all ways the one that costs least.</summary>
static class Voicing
{
    public static int[] Of(Chord chord, Part part, int[]? last, int[] tune, int[] bass)
    {
        int low = part.Low > 0 ? part.Low : 55,
            top = part.Top > 0 ? part.Top : low + 17;
        int[] notes = [.. Enumerable.Range(low, top - low + 1).Where(key => chord.Tones.Contains(key % 12))];
        var voices = new int[Math.Min(part.Voices, notes.Length)];
        var best = voices;
        var least = double.MaxValue;
        Try(0, 0);
        return best;

        void Try(int voice, int from)
        {
            if (voice == voices.Length)
            {
                var cost = Cost(voices, chord, last, tune, bass, (low + top) / 2.0);
                if (cost < least)
                {
                    best = [.. voices];
                    least = cost;
                }
                return;
            }
            for (var i = from; i < notes.Length; i++)
            {
                voices[voice] = notes[i];
                Try(voice + 1, i + 1);
            }
        }
    }

    static double Cost(int[] voices, Chord chord, int[]? last, int[] tune, int[] bass, double middle)
    {
        double cost = 0;
        for (var i = 0; i < chord.Tones.Length; i++)
        {
            var count = 0;
            foreach (var key in voices)
                if (key % 12 == chord.Tones[i])
                    count++;
            if (count == 0)
                cost +=
                    i == 1 ? 7
                    : chord.Tones[i] == chord.Root
                        ? Array.Exists(bass, key => key % 12 == chord.Root) ? 1
                            : 4
                    : chord.Tones[i] == (chord.Root + 7) % 12 ? 1.5
                    : 3; // without its third a chord says nothing
            if (count > 1 && i == 1)
                cost += 5;
        }
        for (var i = 0; i < voices.Length; i++)
        {
            if (i > 0)
                cost += (voices[i] - voices[i - 1]) switch
                {
                    1 => 16,
                    2 => 1.5,
                    > 9 and var gap => gap - 9,
                    _ => 0,
                };
            foreach (var key in tune)
                cost += (Math.Abs(key - voices[i]) is 1 or 13 ? 14 : 0) + (voices[i] > key ? 0.6 : 0);
            if (last?.Length == voices.Length)
            {
                cost += Math.Abs(voices[i] - last[i]) * 0.6;
                for (var j = i + 1; j < voices.Length; j++)
                    if (
                        voices[i] != last[i]
                        && (voices[j] - voices[i]) % 12 is 0 or 7
                        && (voices[j] - voices[i]) % 12 == (last[j] - last[i]) % 12
                    )
                        cost += 6;
            }
            else
                cost += Math.Abs(voices[i] - middle) * 0.15;
        }
        return cost;
    }
}
