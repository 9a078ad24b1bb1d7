using SDL;
using Velto.Content;

namespace Velto.Tests;

public class MinimisedTests : EngineTest
{
    // A device that takes sound as fast as a real one, and is silent.
    protected override EngineSettings Settings
    {
        get
        {
            SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DRIVER, "dummy"u8);
            return new() { Sound = true };
        }
    }

    [Fact]
    public void WhatIsHeardGoesOnWhereItWas()
    {
        var group = new SoundGroup("effects", 1);
        var sound = Sound.Decode("silence", new Recording(0.2).Ogg());
        Screen.ChangePause(true); // first: a busy machine may hold this thread up for longer than the sound lasts
        var playing = group.Play(sound);
        Thread.Sleep(600);
        Assert.True(playing.IsPlaying);
        Screen.ChangePause(false);
        Assert.True(SpinWait.SpinUntil(() => !playing.IsPlaying, 300_000));
    }
}
