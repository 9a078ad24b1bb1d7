namespace Velto;

/// <summary>One sound being played. <c>await</c> it to go on when it has ended; it always does, also without a device.</summary>
public sealed class Playing
{
    readonly SoundGroup _group;
    readonly Voice? _voice;
    double _end,
        _left;
    float _volume = 1;

    internal Playing(SoundGroup group, Sound? sound, bool loop, float fadeIn, bool isHeard = true)
    {
        _group = group;
        Sound = sound;
        if (sound is null)
            return;
        _end = loop ? double.PositiveInfinity : Clock.RealNow + sound.Length;
        if (!isHeard || Engine.Current.Mixer is not { } mixer)
            return;
        _voice = new(sound, loop, fadeIn);
        Tune();
        mixer.Add(_voice);
    }

    public Sound? Sound { get; }
    internal double Began { get; } = Clock.RealNow;
    public bool IsPlaying => Clock.RealNow < _end && Sound.Live is not null && _voice is not { Ended: true };

    /// <summary>Somebody has ended it; it doesn't come to its own end.</summary>
    public bool IsStopped { get; private set; }

    public float Volume
    {
        get => _volume;
        set
        {
            _volume = Math.Clamp(value, 0, 1);
            Tune();
        }
    }

    /// <summary>Holds it where it is.</summary>
    public bool IsPaused
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (value)
            {
                _left = _end - Clock.RealNow;
                _end = double.PositiveInfinity;
            }
            else
                _end = Clock.RealNow + _left;
            _voice?.IsPaused = value;
        }
    }

    public void Stop(float fadeOut = 0)
    {
        IsStopped = true;
        _end = Math.Min(_end, Clock.RealNow + fadeOut);
        _left = Math.Min(_left, fadeOut); // of one that is paused
        _voice?.Stop(fadeOut);
    }

    internal void Tune() => _voice?.Gain = _group.Volume * _volume;

    public Wait GetAwaiter() => Wait.Until(() => !IsPlaying);
}
