using Marlo;

namespace Velto;

/// <summary>All that is heard, by name: loads music, effects and voices for an area of the game, plays them and keeps the player's volumes.</summary>
public class VeltoAudioManager : Singleton<VeltoAudioManager>
{
    public const string GROUP_BGM = "BGM",
        GROUP_SE = "SE",
        GROUP_VOICE = "Voice";

    /// <summary>The area that a sound was loaded for and leaves with.</summary>
    public enum AudioTag
    {
        COMMON,
        INGAME,
        OUTGAME,
        ADV,
        EFFECT,
    }

    /// <summary>Packaged with the game: the menus' sounds are there before anything is loaded.</summary>
    public static readonly string[] DefaultSounds =
    [
        SEAudioDefine.TAP_OK_SE,
        SEAudioDefine.TAP_CACNEL_SE,
        SEAudioDefine.TAP_SELECT_SE,
        SEAudioDefine.TAP_DECISION_SE,
        SEAudioDefine.FLICK_SLIDE,
        SEAudioDefine.MISSION_COMPLETE,
    ];

    // csharpier-ignore
    static readonly (string Prefix, string Group)[] Groups =
    [
        (AudioDefine.SE_CLIP_PREFIX, GROUP_SE), (AudioDefine.ME_CLIP_PREFIX, GROUP_SE), (AudioDefine.VOICE_CLIP_PREFIX, GROUP_VOICE),
        (AudioDefine.ADV_VOICE_CLIP_PREFIX, GROUP_VOICE), (AudioDefine.BGM_CLIP_PREFIX, GROUP_BGM), (AudioDefine.ADV_BGM_CLIP_PREFIX, GROUP_BGM),
    ];

    // A sound stays for as long as any area holds it. What is packaged has no request.
    readonly Dictionary<(string AudioId, AudioTag Tag), IAssetRequestOp?> _loaded = [];
    readonly Dictionary<AudioTag, SceneObject> _unloadTriggers = [];
    AudioManager _audioManager = null!;
    string _playBgmAudioClipId = "";
    int _bgmPlayId = -1,
        _stoppedBgmPlayId = -1;
    bool _isBgmStoping;
    (string AudioId, bool Loop, float FadeInTime)? _nextPlayBgm;

    public AudioSettingData VolumeData { get; set; } = new();

    protected override void AfterAwake() => _audioManager = Object.GetOrAdd<AudioManager>();

    protected override void OnFirstFrame()
    {
        SetupVolume();
        foreach (var id in DefaultSounds)
            if (Packaged.Load<Sound>(id) is { } clip)
                Register(clip, id, AudioTag.COMMON, null, 0);
    }

    // ---- loading

    static string? AudioIdToGroupId(string? audioId) =>
        Array.Find(Groups, group => audioId?.StartsWith(group.Prefix, StringComparison.Ordinal) == true).Group;

    /// <summary>Then a second file tells where it begins anew.</summary>
    public static bool IsMusic(string audioId) => AudioIdToGroupId(audioId) == GROUP_BGM;

    public void Load(string audioId, AudioTag audioTag, Action<bool>? onComplete)
    {
        if (AudioIdToGroupId(audioId) is null)
            onComplete?.Invoke(false);
        else
            Run(Report());

        async Routine Report()
        {
            var isLoaded = _loaded.ContainsKey((audioId, audioTag)) || await LoadClip(audioId, audioTag);
            onComplete?.Invoke(isLoaded);
        }
    }

    async Routine<bool> LoadClip(string audioId, AudioTag audioTag)
    {
        if (_unloadTriggers.GetValueOrDefault(audioTag).Live is not { } trigger)
            _unloadTriggers[audioTag] = trigger = new($"TAG_{audioTag}", Object);
        var request = VeltoAssetManager.Instance.LoadAsset($"{audioId}.dat", null, trigger);
        await Wait.Until(() => request.IsDone);
        if (request.Error is not null || request.IsCanceled)
            return false;
        if (request.GetAsset<Sound>(0) is null)
            return Refuse("AudioClip", request);

        var loopStart = 0f;
        if (IsMusic(audioId))
        {
            var property = VeltoAssetManager.Instance.LoadAsset(ABInfoResolver.GetPropertyABInfo(audioId)!.assetBundleName, null, null);
            await Wait.Until(() => property.IsDone);
            var failed = property.Error is not null || property.IsCanceled;
            if (failed || property.GetAsset<AudioProperty>(0) is not { } loop)
            {
                request.UnloadAsset();
                return !failed && Refuse("AudioProperty", property);
            }
            loopStart = loop.start;
            property.UnloadAsset();
        }
        // The area may have been left meanwhile, just now even, or have asked twice.
        if (request.GetAsset<Sound>(0) is not { } clip || !ReferenceEquals(_unloadTriggers.GetValueOrDefault(audioTag), trigger))
            return false;
        if (_loaded.ContainsKey((audioId, audioTag)))
            request.UnloadAsset();
        else
            Register(clip, audioId, audioTag, request, loopStart);
        return true;
    }

    static bool Refuse(string wanted, IAssetRequestOp request)
    {
        Log.Error($"Asset is not {wanted}({wanted} is null) assetBundleName:{request.AssetBundleName}");
        request.UnloadAsset();
        return false;
    }

    void Register(Sound clip, string audioId, AudioTag audioTag, IAssetRequestOp? request, float loopStart)
    {
        _loaded[(audioId, audioTag)] = request;
        _audioManager.AddAudioClip(clip, loopStart);
    }

    public void Unload(string audioId, AudioTag audioTag)
    {
        if (!_loaded.Remove((audioId, audioTag), out var request))
            return;
        if (!IsLoaded(audioId))
            _audioManager.RemoveAudioClip(audioId);
        request?.UnloadAsset();
    }

    public void Unload(string groupId, string audioId, AudioTag audioTag)
    {
        if (AudioIdToGroupId(audioId) == groupId)
            Unload(audioId, audioTag);
    }

    /// <summary>All that was loaded for that area.</summary>
    public void Unload(AudioTag audioTag)
    {
        // Also before anything has come: what is still on its way must not be heard in the next area.
        if (_unloadTriggers.Remove(audioTag, out var trigger))
            trigger.Destroy();
        var ids = _loaded.Keys.Where(key => key.Tag == audioTag).Select(static key => key.AudioId).ToArray();
        foreach (var id in ids)
            Unload(id, audioTag);
    }

    public bool IsLoaded(string group, string clipId) => AudioIdToGroupId(clipId) == group && IsLoaded(clipId);

    bool IsLoaded(string audioId) => _loaded.Keys.Any(key => key.AudioId == audioId);

    // ---- music

    /// <summary>What plays now fades out first. Of several wishes meanwhile the last one is played.</summary>
    public void PlayBGM(string audioId, bool loop, float fadeInTime, float fadeOutTime)
    {
        if (_audioManager.NotExistAudioClip(audioId))
            return;
        var isPlaying = _audioManager.IsPlaying(GROUP_BGM, _bgmPlayId);
        if (isPlaying && audioId == _playBgmAudioClipId && _stoppedBgmPlayId != _bgmPlayId)
            return;
        _nextPlayBgm = (audioId, loop, fadeInTime);
        if (!_isBgmStoping)
            Run(ChangeBGM(isPlaying, fadeOutTime));
    }

    async Routine ChangeBGM(bool isPlaying, float fadeOutTime)
    {
        if (isPlaying)
        {
            _isBgmStoping = true;
            FadeOutBGM(fadeOutTime, null);
            await Wait.Until(() => !_audioManager.IsPlaying(GROUP_BGM, _bgmPlayId));
            _isBgmStoping = false;
        }
        if (_nextPlayBgm is not { } next || _audioManager.NotExistAudioClip(next.AudioId))
            return;
        _playBgmAudioClipId = next.AudioId;
        _bgmPlayId = _audioManager.Play(GROUP_BGM, next.AudioId, next.Loop, next.FadeInTime);
    }

    /// <summary>Also calls off the music that waits for the end of a fade.</summary>
    public void StopBGM(float fadeOutTime, Action? onComplete)
    {
        _nextPlayBgm = null;
        FadeOutBGM(fadeOutTime, onComplete);
    }

    void FadeOutBGM(float fadeOutTime, Action? onComplete)
    {
        _stoppedBgmPlayId = _bgmPlayId;
        _audioManager.Stop(GROUP_BGM, _bgmPlayId, fadeOutTime, onComplete);
    }

    /// <summary>Whether it goes on playing, or begins when another has faded out.</summary>
    public bool IsWantedBGM(string audioId) => _nextPlayBgm?.AudioId == audioId;

    /// <param name="audioId">None: the music that was started last.</param>
    public bool IsPlayingBGM(string? audioId) =>
        _audioManager.IsPlaying(GROUP_BGM, string.IsNullOrEmpty(audioId) ? _playBgmAudioClipId : audioId);

    public float GetLoopStartTime(string audioId) => _audioManager.GetLoopStartTime(audioId);

    // ---- effects

    /// <summary>The number to stop it by; -1 when nothing was started.</summary>
    public int PlaySE(string audioId, bool loop) => _audioManager.Play(GROUP_SE, audioId, loop);

    /// <param name="delay">In seconds.</param>
    public void PlaySE(string audioId, float delay, Action<int>? onPlay) =>
        DelayedCall.Execute(
            delay,
            () =>
            {
                var played = PlaySE(audioId, false);
                onPlay?.Invoke(played);
            },
            this
        );

    public void StopSE(string audioId, float fadeOutTime) => _audioManager.Stop(GROUP_SE, audioId, fadeOutTime);

    public void StopSE(int playId, float fadeOutTime) => _audioManager.Stop(GROUP_SE, playId, fadeOutTime);

    public bool IsPlayingSE(string audioId) => _audioManager.IsPlaying(GROUP_SE, audioId);

    public bool IsPlayingSE(int playId) => _audioManager.IsPlaying(GROUP_SE, playId);

    // ---- voices

    public int PlayVoice(string audioId, Action? onComplete) =>
        ExistVoice(audioId) ? _audioManager.Play(GROUP_VOICE, audioId, onComplete: onComplete) : -1;

    /// <summary>Gives the voice back when it has spoken.</summary>
    public void PlayOnceVoice(string audioId, AudioTag unloadAudioTag, Action<int>? onStartPlay, Action<bool>? onCompletePlay)
    {
        if (ExistVoice(audioId))
            Run(Speak());
        else
            onCompletePlay?.Invoke(false);

        async Routine Speak()
        {
            var playId = _audioManager.Play(GROUP_VOICE, audioId);
            onStartPlay?.Invoke(playId);
            await Wait.Until(() => !IsPlayingVoice(playId));
            onCompletePlay?.Invoke(true);
            if (!IsPlayingVoice(audioId)) // somebody says it again
                Unload(audioId, unloadAudioTag);
        }
    }

    bool ExistVoice(string audioId)
    {
        if (_audioManager.ExistAudioClip(audioId))
            return true;
        Log.Error($"{audioId} is not exist in AudioClips");
        return false;
    }

    public void StopVoice(string audioId, float fadeOutTime, Action? onComplete) =>
        _audioManager.Stop(GROUP_VOICE, audioId, fadeOutTime, onComplete);

    /// <summary><paramref name="onComplete"/> is not called.</summary>
    public void StopVoice(int playId, float fadeOutTime, Action? onComplete) => _audioManager.Stop(GROUP_VOICE, playId, fadeOutTime);

    public bool IsPlayingVoice(string audioId) => _audioManager.IsPlaying(GROUP_VOICE, audioId);

    public bool IsPlayingVoice(int playId) => _audioManager.IsPlaying(GROUP_VOICE, playId);

    // ---- volumes

    public AudioSettingData DefaultVolumes =>
        new()
        {
            seVolume = _audioManager.GetDefaultVolume(GROUP_SE),
            bgmVolume = _audioManager.GetDefaultVolume(GROUP_BGM),
            voiceVolume = _audioManager.GetDefaultVolume(GROUP_VOICE),
        };

    void SetupVolume()
    {
        var stored = VeltoUserDataStorageUtility.GetStorage<AudioSettingData>(VeltoMachineStorageKey.SOUND_CONFIG);
        VolumeData = stored ?? DefaultVolumes;
        UpdateVolume(GROUP_SE, VolumeData.seVolume, stored is null);
        UpdateVolume(GROUP_BGM, VolumeData.bgmVolume, stored is null);
        UpdateVolume(GROUP_VOICE, VolumeData.voiceVolume, stored is null);
    }

    /// <param name="volume">From 0 to 1.</param>
    public void UpdateVolume(string groupId, float volume, bool isSave)
    {
        _audioManager.SetVolume(groupId, volume);
        if (isSave)
            VeltoUserDataStorageUtility.SaveStorage(VeltoMachineStorageKey.SOUND_CONFIG, VolumeData.UpdateVolumeData(groupId, volume));
    }
}
