using OggVorbisEncoder;

namespace Velto.Tests;

public class MixerTests : EngineTest
{
    // Counts up, so that each sample tells its place.
    static Sound Stairs(int frames, int loopFrame = 0) => new()
    {
        Length = (float)frames / Sound.RATE, LoopStart = (float)loopFrame / Sound.RATE,
        Samples = [.. Enumerable.Range(0, frames * 2).Select(static i => (short)(i / 2 + 1))],
    };

    static int[] Steps(Voice voice, int frames)
    {
        var mix = new float[frames * 2];
        voice.Mix(mix);
        return [.. mix.Where(static (_, i) => i % 2 == 0).Select(static v => (int)MathF.Round(v * 32768))];
    }

    [Fact]
    public void ALoopGoesOnAtItsStartWithoutAGap()
    {
        var voice = new Voice(Stairs(100, 40), loop: true, fadeIn: 0);
        Assert.Equal([.. Enumerable.Range(1, 100), .. Enumerable.Range(41, 60), .. Enumerable.Range(41, 20)], Steps(voice, 180));
        Assert.False(voice.Ended);
    }

    [Fact]
    public void ASoundEndsWithItsLastSampleAndAFadeInSilence()
    {
        var once = new Voice(Stairs(10), loop: false, fadeIn: 0);
        Assert.Equal([.. Enumerable.Range(1, 10), 0, 0], Steps(once, 12));
        Assert.True(once.Ended);

        var fading = new Voice(Stairs(20000), loop: true, fadeIn: 0);
        fading.Stop(0.01f);
        var heard = Steps(fading, 1000);
        Assert.True(fading.Ended);
        Assert.All(heard[441..], static v => Assert.Equal(0, v));
    }

    [Fact]
    public void TheCallbackAllocatesNothing()
    {
        var voices = Enumerable.Range(0, 20).Select(static _ => new Voice(Stairs(500, 100), true, 0.1f)).ToArray();
        var mix = new float[2048];
        Assert.Equal(0, Allocated(() => { foreach (var voice in voices) voice.Mix(mix); }));
    }

    [Fact]
    public void StreamedMusicLoopsToTheSample()
    {
        const int FRAMES = Sound.RATE * 13, LOOP = Sound.RATE * 12;
        var sound = Sound.Decode("tune", Tone(FRAMES), (float)LOOP / Sound.RATE);
        Assert.NotNull(sound.Packed);
        var voice = new Voice(sound, loop: true, fadeIn: 0);
        var heard = new float[(FRAMES + 4096) * 2];
        for (var at = 0; at < heard.Length; at += 2048)
        {
            voice.Feed();
            voice.Mix(heard.AsSpan(at, Math.Min(2048, heard.Length - at)));
        }
        for (var o = -3000; o < 3000; o++) { var e = 0f; for (var i = 20000; i < 20200; i++) e += MathF.Abs(heard[i * 2] - MathF.Sin((i + o) * MathF.Tau / 100) * 0.5f); if (e < 2) { Console.WriteLine($"off {o} {e} len {sound.Length * 44100}"); break; } }
        // The tone has whole waves between the loop's start and its end: at the seam the wave just goes on.
        for (var i = FRAMES - 200; i < FRAMES + 200; i++) Assert.InRange(heard[i * 2] - MathF.Sin(i * MathF.Tau / 100) * 0.5f, -0.03f, 0.03f);
        voice.Close();
    }

    [Fact]
    public void AFullGroupEndsItsOldestAndSoundsEndWithoutADevice()
    {
        var group = new SoundGroup("effects", 2);
        var sound = Stairs(Sound.RATE);
        Playing first = group.Play(sound), second = group.Play(sound, loop: true), third = group.Play(sound);
        Assert.Equal((false, true, true), (first.IsPlaying, second.IsPlaying, third.IsPlaying));
        Assert.Equal([second, third], group.Now);
        Assert.False(group.Play(null).IsPlaying);
        Engine.TurnSeconds(1.1f);
        Assert.Equal([second], group.Now);
        second.Stop(0.5f);
        Assert.True(second.IsPlaying);
        Engine.TurnSeconds(0.6f);
        Assert.False(second.IsPlaying);
    }

    [Fact]
    public void NoiseIsNoSound() => Assert.ThrowsAny<Exception>(() => Sound.Decode("x", [1, 2, 3, 4]));

    static byte[] Tone(int frames)
    {
        const int HUSH = 1024;                          // the decoder swallows that much of what this encoder writes
        var wave = new float[frames + HUSH];
        for (var i = 0; i < frames; i++) wave[i + HUSH] = MathF.Sin(i * MathF.Tau / 100) * 0.5f;
        var info = VorbisInfo.InitVariableBitRate(2, Sound.RATE, 0.6f);
        var stream = new OggStream(1);
        stream.PacketIn(HeaderPacketBuilder.BuildInfoPacket(info));
        stream.PacketIn(HeaderPacketBuilder.BuildCommentsPacket(new Comments()));
        stream.PacketIn(HeaderPacketBuilder.BuildBooksPacket(info));
        using var file = new MemoryStream();
        Flush(true);
        var state = ProcessingState.Create(info);
        for (var at = 0; at < wave.Length; at += 1024)
        {
            var part = wave[at..Math.Min(wave.Length, at + 1024)];
            state.WriteData([part, part], part.Length);
            Drain();
        }
        state.WriteEndOfStream();
        Drain();
        Flush(true);
        return file.ToArray();

        void Drain() { while (!stream.Finished && state.PacketOut(out var packet)) { stream.PacketIn(packet); Flush(false); } }
        void Flush(bool force)
        {
            while (stream.PageOut(out var page, force)) { file.Write(page.Header); file.Write(page.Body); }
        }
    }
}
