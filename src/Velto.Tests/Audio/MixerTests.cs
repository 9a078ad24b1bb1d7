using OggVorbisEncoder;

namespace Velto.Tests;

public class MixerTests : EngineTest
{
    const int WAVE = 100; // samples; every length here is a whole number of them

    static Sound Tone(int frames, int loopFrame = 0) => Sound.Decode("tone", Ogg(frames), (float)loopFrame / Sound.RATE);

    static float[] Heard(Voice voice, int frames)
    {
        var heard = new float[frames * 2];
        for (var at = 0; at < heard.Length; at += 2048)
        {
            voice.Feed();
            voice.Mix(heard.AsSpan(at, Math.Min(2048, heard.Length - at)));
        }
        return heard;
    }

    [Theory]
    [InlineData(2, 1)]
    [InlineData(13, 12)] // long ones are decoded while they play
    public void ALoopGoesOnAtItsStartToTheSample(int seconds, int from)
    {
        var voice = new Voice(Tone(Sound.RATE * seconds, Sound.RATE * from), loop: true, fadeIn: 0);
        var heard = Heard(voice, Sound.RATE * (seconds + 1));
        for (var i = 2000; i < heard.Length / 2; i++)
            Assert.InRange(heard[i * 2] - MathF.Sin(i * MathF.Tau / WAVE) * 0.5f, -0.03f, 0.03f);
        Assert.False(voice.Ended);
        voice.Close();
    }

    [Fact]
    public void ASoundEndsWithItsLastSampleAndAFadeInSilence()
    {
        var once = new Voice(Tone(5000), loop: false, fadeIn: 0);
        Assert.All(Heard(once, 6000)[10000..], static v => Assert.Equal(0, v));
        Assert.True(once.Ended);

        var fading = new Voice(Tone(44100), loop: true, fadeIn: 0);
        fading.Stop(0.01f);
        Assert.All(Heard(fading, 1000)[884..], static v => Assert.Equal(0, v));
        Assert.True(fading.Ended);
    }

    [Fact]
    public void TheCallbackAllocatesNothing()
    {
        var sound = Tone(5000, 1000);
        var voices = Enumerable.Range(0, 20).Select(_ => new Voice(sound, true, 0.1f)).ToArray();
        var mix = new float[2048];
        Assert.Equal(
            0,
            Allocated(() =>
            {
                foreach (var voice in voices)
                    voice.Mix(mix);
            })
        );
    }

    [Fact]
    public void AFullGroupEndsItsOldestAndSoundsEndWithoutADevice()
    {
        var group = new SoundGroup("effects", 2);
        var sound = Tone(Sound.RATE);
        Playing first = group.Play(sound),
            second = group.Play(sound, loop: true),
            third = group.Play(sound);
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

    static byte[] Ogg(int frames)
    {
        const int HUSH = 1024; // the decoder swallows that much of what this encoder writes
        var wave = new float[frames + HUSH];
        for (var i = 0; i < frames; i++)
            wave[i + HUSH] = MathF.Sin(i * MathF.Tau / WAVE) * 0.5f;
        var info = VorbisInfo.InitVariableBitRate(2, Sound.RATE, 0.3f);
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

        void Drain()
        {
            while (!stream.Finished && state.PacketOut(out var packet))
            {
                stream.PacketIn(packet);
                Flush(false);
            }
        }
        void Flush(bool force)
        {
            while (stream.PageOut(out var page, force))
            {
                file.Write(page.Header);
                file.Write(page.Body);
            }
        }
    }
}
