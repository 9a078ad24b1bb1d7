namespace Marlo;

/// <summary>Plays sounds by name in groups, such as music, effects and voices. Each play has an id by which it can be stopped.</summary>
/// <remarks>Names are looked up exactly as given; clips register in lower case.</remarks>
public class AudioManager : Component
{
    readonly Dictionary<string, AudioGroup> _audioGroups = [];
    readonly Dictionary<string, AudioClipInfo> _audioClipInfos = [];
    float _masterVolume;

    /// <summary>Read once, when the manager wakes.</summary>
    public List<AudioSetting> audioSettings =
    [
        new() { groupId = "BGM", maxSource = 2 },
        new() { groupId = "SE", maxSource = 24 },
        new() { groupId = "Voice", maxSource = 8 },
    ];

    readonly record struct AudioClipInfo(Sound AudioClip, float LoopStartTime);

    protected override void OnWake()
    {
        foreach (var setting in audioSettings)
            _audioGroups[setting.groupId] = new(this, setting.groupId, setting.maxSource, setting.volume);
    }

    /// <summary>In decibels.</summary>
    public float MasterVolume
    {
        get => _masterVolume;
        set
        {
            _masterVolume = value;
            foreach (var group in _audioGroups.Values)
                group.Mix(value);
        }
    }

    /// <summary>-1 when nothing was started: an unknown group or name, or every player of the group is fading out.</summary>
    public int Play(string audioGroupId, string audioClipName, bool loop = false, float fadeInTime = 0, Action? onComplete = null)
    {
        if (!_audioGroups.TryGetValue(audioGroupId, out var group) || !_audioClipInfos.TryGetValue(audioClipName, out var clip))
            return -1;
        if (!group.CanPlay() && group.GetPlayingPlayIds() is [var oldest, ..])
            group.Stop(oldest);
        return group.Play(clip.AudioClip, loop, clip.LoopStartTime, fadeInTime, onComplete);
    }

    public void Stop(string audioGroupId, int playId, float fadeOutTime = 0, Action? onComplete = null)
    {
        if (_audioGroups.TryGetValue(audioGroupId, out var group))
            group.Stop(playId, fadeOutTime, onComplete);
        else
            onComplete?.Invoke();
    }

    /// <summary>When no such clip plays in a known group, <paramref name="onComplete"/> is not called.</summary>
    public void Stop(string audioGroupId, string audioClipName, float fadeOutTime = 0, Action? onComplete = null)
    {
        if (_audioGroups.TryGetValue(audioGroupId, out var group))
            group.Stop(audioClipName, fadeOutTime, onComplete);
        else
            onComplete?.Invoke();
    }

    public bool IsPlaying(string audioGroupId, int playId) => _audioGroups.GetValueOrDefault(audioGroupId)?.IsPlaying(playId) ?? false;

    public bool IsPlaying(string audioGroupId, string audioClipName) =>
        _audioGroups.GetValueOrDefault(audioGroupId)?.IsPlaying(audioClipName) ?? false;

    /// <summary>The first clip of a name stays.</summary>
    public void AddAudioClip(Sound audioClip, float loopStartTime) =>
        _audioClipInfos.TryAdd(audioClip.Name.ToLowerInvariant(), new(audioClip, loopStartTime));

    public void RemoveAudioClip(string audioClipName)
    {
        if (!_audioClipInfos.Remove(audioClipName))
            return;
        foreach (var group in _audioGroups.Values)
            group.Stop(audioClipName);
    }

    public bool ExistAudioClip(string audioClipName) => _audioClipInfos.ContainsKey(audioClipName);

    public bool NotExistAudioClip(string audioClipName) => !ExistAudioClip(audioClipName);

    /// <summary>0 to 1.</summary>
    public void SetVolume(string audioGroupId, float volume) => _audioGroups.GetValueOrDefault(audioGroupId)?.Volume = volume;

    public float GetDefaultVolume(string audioGroupId) => audioSettings.Find(setting => setting.groupId == audioGroupId)?.volume ?? 1;

    public float GetLoopStartTime(string audioClipName) => _audioClipInfos.GetValueOrDefault(audioClipName).LoopStartTime;
}
