namespace Marlo;

/// <summary>Sounds that share a volume and a fixed number of players.</summary>
sealed class AudioGroup
{
    readonly SoundGroup _mixerGroup;
    readonly AudioPlayer[] _audioPlayers;
    float _decibels,
        _masterDecibels;

    public AudioGroup(Component owner, string audioGroupId, int maxPlayNum, float volume)
    {
        _mixerGroup = new(audioGroupId, maxPlayNum);
        _audioPlayers = [.. Enumerable.Range(0, maxPlayNum).Select(_ => new AudioPlayer(owner, _mixerGroup))];
        Volume = volume;
    }

    /// <summary>Set from 0 to 1; reads back in decibels, -80 to 0.</summary>
    public float Volume
    {
        get => _decibels;
        set
        {
            _decibels = Math.Clamp(20 * MathF.Log10(Math.Clamp(value, 0.0001f, 1)), -80, 0);
            Mix(_masterDecibels);
        }
    }

    public void Mix(float masterDecibels)
    {
        _masterDecibels = masterDecibels;
        _mixerGroup.Volume = _decibels <= -80 ? 0 : Math.Clamp(MathF.Pow(10, (_decibels + masterDecibels) / 20), 0, 1);
    }

    public bool CanPlay() => FreePlayer is not null;

    public int Play(Sound audioClip, bool loop, float loopStartTime, float fadeInTime, Action? onComplete) =>
        FreePlayer?.Play(audioClip, loop, loopStartTime, fadeInTime, onComplete) ?? -1;

    public void Stop(int playId, float fadeOutTime = 0, Action? onComplete = null)
    {
        if (Array.Find(_audioPlayers, player => player.PlayId == playId) is { } player)
            player.Stop(fadeOutTime, onComplete);
        else
            onComplete?.Invoke();
    }

    public void Stop(string audioClipName, float fadeOutTime = 0, Action? onComplete = null) =>
        Playing(audioClipName)?.Stop(fadeOutTime, onComplete);

    public bool IsPlaying(int playId) => Array.Exists(_audioPlayers, player => player.PlayId == playId && player.IsPlaying);

    public bool IsPlaying(string audioClipName) => Playing(audioClipName) is not null;

    /// <summary>Oldest first.</summary>
    public int[] GetPlayingPlayIds() =>
        [.. _audioPlayers.Where(static player => player.IsPlaying).Select(static player => player.PlayId).Order()];

    AudioPlayer? FreePlayer => Array.Find(_audioPlayers, static player => !player.IsPlaying);

    AudioPlayer? Playing(string clip) => Array.Find(_audioPlayers, player => player.IsPlaying && player.ClipName == clip);
}
