using Velto.Content;

namespace Velto.Tests;

public class MixerTests : EngineTest
{
    const int WAVE = 100; // samples; every length here is a whole number of them

    static Sound Tone(int frames, int loopFrame = 0)
    {
        var wave = new Recording(frames).Each(static (_, i) => MathF.Sin(i * MathF.Tau / WAVE) * 0.5f);
        return Sound.Decode("tone", wave.Ogg(), (float)loopFrame / Sound.RATE);
    }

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
            second = group.Play(sound, loop: true);
        Engine.TurnSeconds(0.05f);
        var third = group.Play(sound);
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
    public void EqualSoundsInOneMomentAreHeardOnceAndLastAsLong()
    {
        var group = new SoundGroup("effects", 4);
        var blow = Tone(Sound.RATE);
        Playing first = group.Play(blow),
            other = group.Play(Tone(Sound.RATE)),
            echo = group.Play(blow);
        Engine.TurnSeconds(0.05f);
        var next = group.Play(blow);
        Assert.Equal([first, other, next], group.Now);
        Engine.TurnSeconds(0.9f);
        Assert.True(echo.IsPlaying);
        Engine.TurnSeconds(0.1f);
        Assert.False(echo.IsPlaying);
    }

    [Theory]
    [InlineData(0.3f, 100)]
    [InlineData(0.3f, 140)] // the same tables as before
    [InlineData(0.1f, 180)] // others
    public void WhatWasUnpackedBeforeIsNotHeardInASound(float quality, int wave)
    {
        _ = Tone(5000);
        var tone = new Recording(5000).Each((_, i) => MathF.Sin(i * MathF.Tau / wave) * 0.5f);
        var heard = Heard(new(Sound.Decode("tone", tone.Ogg(quality)), loop: false, fadeIn: 0), 4000);
        for (var i = 0; i < 4000; i++)
            Assert.InRange(heard[i * 2] - MathF.Sin(i * MathF.Tau / wave) * 0.5f, -0.05f, 0.05f);
    }

    [Fact]
    public void NoiseIsNoSound() => Assert.ThrowsAny<Exception>(() => Sound.Decode("x", [1, 2, 3, 4]));
}
