using Marlo;

namespace Velto.Tests;

public class VeltoAudioManagerTests : GameTest
{
    readonly VeltoAudioManager _audio;

    public VeltoAudioManagerTests()
    {
        Engine.TurnSeconds(0.1f);
        _audio = VeltoAudioManager.Instance;
        foreach (var id in (string[])["bgm_a", "bgm_b", "bgm_c", "se_a", "voice_a_1"])
            _audio.Object.Get<AudioManager>()!.AddAudioClip(new() { Name = id, Length = 1 }, 0);
    }

    void Play(string id) => _audio.PlayBGM(id, loop: true, fadeInTime: 0, fadeOutTime: 0.5f);

    /// <summary>What is playing once all fades are over.</summary>
    string After(params ReadOnlySpan<string> wishes)
    {
        Play("bgm_a");
        Engine.TurnSeconds(0.1f);
        foreach (var id in wishes)
            Play(id);
        Assert.True(_audio.IsPlayingBGM("bgm_a")); // it fades first
        Engine.TurnSeconds(1.5f);
        return Assert.Single((string[])["bgm_a", "bgm_b", "bgm_c"], _audio.IsPlayingBGM);
    }

    [Fact]
    public void MusicChangesToTheLastWish() => Assert.Equal("bgm_c", After("bgm_b", "bgm_a", "bgm_c"));

    [Fact]
    public void MusicThatIsWantedBackReturns() => Assert.Equal("bgm_a", After("bgm_b", "bgm_a"));

    [Fact]
    public void UnknownMusicChangesNothing() => Assert.Equal("bgm_a", After("bgm_d"));

    [Fact]
    public void MusicStartsAgainWhileItFadesOut()
    {
        Play("bgm_a");
        Engine.TurnSeconds(0.1f);
        _audio.StopBGM(0.5f, null);
        Engine.TurnSeconds(0.1f);
        Play("bgm_a");
        Engine.TurnSeconds(1);
        Assert.True(_audio.IsPlayingBGM(null));
    }

    [Fact]
    public void MusicThatWaitsForAFadeIsCalledOffByAStop()
    {
        Play("bgm_a");
        Engine.TurnSeconds(0.1f);
        Play("bgm_b");
        _audio.StopBGM(0.5f, null);
        Engine.TurnSeconds(1);
        Assert.False(_audio.IsPlayingBGM("bgm_a") || _audio.IsPlayingBGM("bgm_b"));
        Play("bgm_c");
        Assert.True(_audio.IsPlayingBGM("bgm_c"));
    }

    [Fact]
    public void SoundsAnswerWithTheirNumber()
    {
        var late = 0;
        _audio.PlaySE("se_a", 0.5f, id => late = id);
        Engine.TurnSeconds(0.4f);
        Assert.Equal(0, late);
        Engine.TurnSeconds(0.2f);
        Assert.True(_audio.IsPlayingSE(late));
        Assert.Equal(-1, _audio.PlaySE("se_b", false));

        bool? spoken = null;
        _audio.PlayOnceVoice("voice_a_1", VeltoAudioManager.AudioTag.INGAME, null, done => spoken = done);
        Engine.TurnSeconds(0.5f);
        Assert.Null(spoken);
        Engine.TurnSeconds(0.7f);
        Assert.True(spoken);
    }

    [Fact]
    public void VolumesAreKept()
    {
        _audio.UpdateVolume("Voice", 0.25f, isSave: true);
        var stored = VeltoUserDataStorageUtility.GetStorage<AudioSettingData>(VeltoMachineStorageKey.SOUND_CONFIG)!;
        Assert.Equal((1, 1, 0.25f), (stored.bgmVolume, stored.seVolume, stored.voiceVolume));
    }

    [Fact]
    public void WhatCannotBeLoadedIsReported()
    {
        List<bool> reports = [];
        _audio.Load("picture", VeltoAudioManager.AudioTag.ADV, reports.Add);
        _audio.Load("se_nowhere", VeltoAudioManager.AudioTag.ADV, reports.Add);
        Engine.TurnSeconds(0.2f);
        Assert.Equal([false, false], reports);
    }
}
