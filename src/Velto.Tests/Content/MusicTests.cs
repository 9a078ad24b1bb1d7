using NVorbis;
using Velto.Content;

namespace Velto.Tests;

public class MusicTests
{
    const string Piece = """
        piece test Test
        tempo 240 4 2
        key D major
        space t60=.5 lufs=-18
        part flute lv=-20 oct=4
        part bass lv=-24 lo=31
        form I | A
        section I 1
        chords D
        bass bas R---
        section A 8
        chords D | G | A | D | D | G | A | D
        flute mel 1:2 3:2 | 4:2 6:2 | 5:2 2:2 | 1:4 | 1:2 3:2 | 4:2 6:2 | 5:2 2:2 | 1:4
        bass bas R---
        """;

    [Fact]
    public void ALoopReturnsWithoutASeam()
    {
        var (sound, from) = Band.Play(new(Piece), loops: true);
        Assert.Equal(8 * 4 * 30 / 240.0, (sound.Length - from) / (double)Recording.RATE, 3); // whole bars
        Assert.InRange(Loudness.Of(sound).Whole, -18.5, -17.5);
        // The sample before the start and the last one must both lead to the start.
        var steps = Enumerable.Range(from, 4000).Select(i => Math.Abs(sound.Left[i + 1] - sound.Left[i])).Max();
        Assert.InRange(Math.Abs(sound.Left[from] - sound.Left[^1]), 0, steps);
        Assert.Equal(sound.Left[from - 1], sound.Left[^1], 3);

        // And as the mixer hears it: decoded to its end, then from the place that it seeks.
        using var reader = new VorbisReader(new MemoryStream(sound.Ogg(0.2f)));
        var whole = Samples(reader);
        var again = new float[2];
        reader.SeekTo(from);
        reader.ReadSamples(again);
        Assert.Equal(sound.Length, reader.TotalSamples);
        Assert.Equal(whole[from * 2], again[0], 0.001f);
        Assert.InRange(Math.Abs(again[0] - whole[(sound.Length - 1) * 2]), 0, steps * 1.5f);
    }

    [Theory]
    [InlineData("se_punch_02", -21, -15)]
    [InlineData("se_hit_metal_01", -21, -15)]
    [InlineData("se_cmn_tap_00_embed", -29, -25)]
    [InlineData("voice_woman_47", -20, -18)]
    public void SoundsNeitherClickNorClip(string id, double softest, double loudest)
    {
        var file = Catalogue.Get(id).Make();
        using var reader = new VorbisReader(new MemoryStream(file[file.AsSpan().IndexOf("OggS"u8)..]));
        float[] samples = [.. Samples(reader).Where(static (_, i) => i % 2 == 0)];
        Assert.All((float[])[samples[0], samples[^1], samples.Average()], static rest => Assert.InRange(rest, -0.004f, 0.004f));
        Assert.InRange(samples.Max(MathF.Abs), 0.05f, 0.92f);
        Assert.InRange(Loudness.Of(new Recording(samples.Length).Add(samples, 0)).Loudest, softest, loudest);
    }

    static float[] Samples(VorbisReader reader)
    {
        var all = new List<float>();
        var part = new float[4096];
        while (reader.ReadSamples(part) is > 0 and var count)
            all.AddRange(part.AsSpan(0, count));
        return [.. all];
    }
}
