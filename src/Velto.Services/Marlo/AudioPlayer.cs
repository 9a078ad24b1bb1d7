namespace Marlo;

/// <summary>One place of a group: plays one sound at a time.</summary>
sealed class AudioPlayer(Component owner, SoundGroup mixerGroup)
{
    static int _count;
    Playing? _play;
    bool _isStoping;

    /// <summary>Grows with every play, so the smallest is the oldest.</summary>
    public int PlayId { get; private set; }
    public string? ClipName => _play?.Sound?.Name;
    public bool IsPlaying => _isStoping || _play is { IsPlaying: true };

    public int Play(Sound audioClip, bool loop, float loopStartTime, float fadeInTime, Action? onComplete)
    {
        PlayId = Interlocked.Increment(ref _count) & int.MaxValue;
        audioClip.LoopStart = loopStartTime;
        var play = _play = mixerGroup.Play(audioClip, loop, fadeInTime);
        if (!loop)
            owner.Run(Report(play, onComplete));
        return PlayId;
    }

    // The next sound may have taken this place in the frame in which the last one ended.
    static async Routine Report(Playing play, Action? onComplete)
    {
        await play;
        if (!play.IsStopped)
            onComplete?.Invoke();
    }

    public void Stop(float fadeOutTime, Action? onComplete)
    {
        if (_play is not { IsPlaying: true } play || _isStoping)
            onComplete?.Invoke();
        else if (fadeOutTime > 0)
            owner.Run(FadeOut(play, fadeOutTime, onComplete));
        else
        {
            _play = null;
            play.Stop();
            onComplete?.Invoke();
        }
    }

    async Routine FadeOut(Playing play, float fadeOutTime, Action? onComplete)
    {
        _isStoping = true;
        play.Stop(fadeOutTime);
        await play;
        _isStoping = false;
        _play = null;
        onComplete?.Invoke();
    }
}
