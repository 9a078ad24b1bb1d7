namespace Velto;

/// <summary>Sounds that share a volume and a number of voices, such as music, effects and speech.</summary>
public sealed class SoundGroup(string name, int voices)
{
    const double ONE_MOMENT = 0.03; // seconds
    readonly List<Playing> _playing = [];
    float _volume = 1;

    public string Name => name;

    /// <summary>0 to 1.</summary>
    public float Volume
    {
        get => _volume;
        set
        {
            _volume = Math.Clamp(value, 0, 1);
            foreach (var playing in _playing)
                playing.Tune();
        }
    }

    /// <summary>Plays at once; when all voices are busy the oldest ends. No sound gives one that has ended already, so nothing ever waits for it.</summary>
    /// <remarks>What begins several times in one moment is heard once: equal sounds would add up to a roar.</remarks>
    public Playing Play(Sound? sound, bool loop = false, float fadeIn = 0)
    {
        _playing.RemoveAll(static p => !p.IsPlaying);
        if (!loop && _playing.Exists(p => p.Sound == sound && !p.IsStopped && Clock.RealNow - p.Began < ONE_MOMENT))
            return new(this, sound, loop, fadeIn, isHeard: false);
        if (sound.Live is not null && _playing.Count >= voices)
        {
            _playing[0].Stop();
            _playing.RemoveAt(0);
        }
        var playing = new Playing(this, sound.Live, loop, fadeIn);
        if (playing.IsPlaying)
            _playing.Add(playing);
        return playing;
    }

    /// <summary>What is heard now, oldest first.</summary>
    public IReadOnlyList<Playing> Now => _playing.FindAll(static p => p.IsPlaying);
}
