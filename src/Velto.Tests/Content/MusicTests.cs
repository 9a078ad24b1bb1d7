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
        Assert.Equal(8 * 4 * 30 / 240.0, (sound.Length - from) / (double)Recording.RATE, 3);                     // whole bars
        Assert.InRange(Loudness.Of(sound).Whole, -18.5, -17.5);
        // The sample before the start and the last one must both lead to the start.
        var steps = Enumerable.Range(from, 4000).Select(i => Math.Abs(sound.Left[i + 1] - sound.Left[i])).Max();
        Assert.InRange(Math.Abs(sound.Left[from] - sound.Left[^1]), 0, steps);
        Assert.Equal(sound.Left[from - 1], sound.Left[^1], 3);
    }
}
