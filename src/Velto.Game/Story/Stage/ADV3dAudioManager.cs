using static Velto.ADV3dDefine;

namespace Velto;

/// <summary>All that is heard of a story. Its sounds leave with it.</summary>
public class ADV3dAudioManager : Singleton<ADV3dAudioManager>
{
    public const string STEP_SE_NAME = "se_adv_page_00";
    const VeltoAudioManager.AudioTag Tag = VeltoAudioManager.AudioTag.ADV;

    static VeltoAudioManager Audio => VeltoAudioManager.Instance;

    readonly List<int> _playingVoiceIdList = [];
    readonly List<LoopSeInfo> _playingLoopSeInfoList = [];
    ADV3dViewInfo _viewInfo = new();

    public IReadOnlyList<int> PlayingVoiceIdList => _playingVoiceIdList;

    public void Setup(ADV3dViewInfo viewInfo) => _viewInfo = viewInfo;

    protected override void AfterDestroy() => Audio.Live?.Unload(Tag);

    public void PlayBGM(string audioId) => Audio.PlayBGM(audioId, loop: true, AUDIO_FADEIN_TIME, AUDIO_FADEOUT_TIME);

    public void StopBGM(bool fade, float duration) => Audio.StopBGM(fade ? duration : 0, null);

    public void PlaySE(string audioId, bool isLoop)
    {
        var playId = Audio.PlaySE(audioId, isLoop);
        if (isLoop)
            _playingLoopSeInfoList.Add(new(audioId, playId));
    }

    public void PlayMoveStepSE() => PlaySE(STEP_SE_NAME, false);

    /// <summary>Only what loops can be stopped.</summary>
    public void StopSE(string audioId, bool fade, float duration) => StopLoops(loop => loop.audioId == audioId, fade ? duration : 0);

    public void StopAllSE() => StopLoops(static _ => true, END_FADE_DURATION);

    void StopLoops(Predicate<LoopSeInfo> which, float fadeOutTime)
    {
        foreach (var loop in _playingLoopSeInfoList.FindAll(which))
            Audio.StopSE(loop.playId, fadeOutTime);
        _playingLoopSeInfoList.RemoveAll(which);
    }

    /// <returns>-1 when it isn't loaded; then <paramref name="onComplete"/> has run already.</returns>
    public int PlayOnceVoice(string audioId, Action<bool>? onComplete)
    {
        var playId = -1;
        Audio.PlayOnceVoice(audioId, Tag, started => playId = started, onComplete);
        if (playId < 0)
            Log.Error(LogUtils.ADV($"OnceVoice : {audioId} が再生できませんでした"));
        else
            _playingVoiceIdList.Add(playId);
        return playId;
    }

    public void UnloadVoice(string audioId) => Audio.Unload(audioId, Tag);

    public void StopAllVoice()
    {
        foreach (var playId in _playingVoiceIdList)
            Audio.StopVoice(playId, _viewInfo.SkipVoiceFadeoutDuration, null);
        _playingVoiceIdList.Clear();
    }

    public void StopAllAudio()
    {
        if (!Audio.IsWantedBGM(OutGameAudioManager.OUTGAME_COMMON_BGM)) // the menus would begin their own anew
            StopBGM(fade: true, END_FADE_DURATION);
        StopAllSE();
        StopAllVoice();
    }

    readonly record struct LoopSeInfo(string audioId, int playId);
}
