using NVorbis;

namespace Velto;

/// <summary>One sound in the mix. The scene's thread sets its wishes; all else belongs to the device's thread, a stream's decoding to the feeder's.</summary>
public sealed class Voice(Sound sound, bool loop, float fadeIn)
{
    const int RING = 1 << 15; // frames decoded ahead: .74 s
    readonly float[]? _ring = sound.Samples is null ? new float[RING * 2] : null;
    VorbisReader? _reader;
    float[] _decoded = [];
    long _written,
        _taken; // frames, counting on over the ring's end
    bool _dry; // the stream has nothing more to give
    int _at; // in decoded samples
    float _fade = fadeIn > 0 ? 0 : 1,
        _gain = -1;
    float _step = fadeIn > 0 ? 1 / (fadeIn * Sound.RATE) : 0;
    volatile float _stopStep; // below 0 once it is to end

    public volatile float Gain = 1;
    public volatile bool Ended,
        IsPaused;
    public Sound Sound => sound;
    public bool Streams => _ring is not null;

    /// <summary>Even "at once" takes 4 ms, or it would click.</summary>
    public void Stop(float fadeOut) => _stopStep = -1 / (MathF.Max(fadeOut, 0.004f) * Sound.RATE);

    /// <summary>Adds this voice to the mix. Runs on the device's thread: no locks, no memory, no waiting.</summary>
    public void Mix(Span<float> mix)
    {
        if (Ended)
            return;
        if (sound.IsDestroyed)
        {
            Ended = true;
            return;
        }
        if (IsPaused)
        {
            Ended = _stopStep < 0;
            return;
        }
        if (_stopStep < 0)
            _step = _stopStep;
        if (_gain < 0)
            _gain = Gain;
        var gainStep = (Gain - _gain) / (mix.Length / 2); // a changed volume glides through the block
        for (var i = 0; i < mix.Length; i += 2)
        {
            if (!Next(out var left, out var right))
                return;
            _gain += gainStep;
            _fade = Math.Clamp(_fade + _step, 0, 1);
            if (_fade == 0 && _step < 0)
            {
                Ended = true;
                return;
            }
            var force = _gain * _fade;
            mix[i] += left * force;
            mix[i + 1] += right * force;
        }
        _gain = Gain;
    }

    bool Next(out float left, out float right)
    {
        left = right = 0;
        if (!Streams && sound.Samples is { } samples)
        {
            if (_at >= samples.Length / 2)
            {
                if (!loop)
                {
                    Ended = true;
                    return false;
                }
                _at = Math.Min(sound.LoopFrame, _at - 1);
            }
            left = samples[_at * 2] / 32768f;
            right = samples[_at * 2 + 1] / 32768f;
            _at++;
            return true;
        }
        if (_taken >= Volatile.Read(ref _written))
        {
            Ended = Volatile.Read(ref _dry) && _taken >= Volatile.Read(ref _written);
            return false; // a late stream pauses, it doesn't skip
        }
        var place = (int)(_taken & (RING - 1)) * 2;
        left = _ring![place];
        right = _ring[place + 1];
        Volatile.Write(ref _taken, _taken + 1);
        return true;
    }

    /// <summary>Decodes ahead until the ring is full. Runs on the feeder's thread.</summary>
    public void Feed()
    {
        if (_ring is null || _dry || Ended)
            return;
        try
        {
            _reader ??= Sound.Open(sound.Packed);
            var channels = _reader.Channels;
            if (_decoded.Length == 0)
                _decoded = new float[2048 * channels];
            while (_written - Volatile.Read(ref _taken) <= RING - 2048)
            {
                // At some lengths the decoder goes on beyond the end, which would be a gap in a loop.
                var left = _reader.TotalSamples - _reader.SamplePosition;
                var read = (int)Math.Min(left, _reader.ReadSamples(_decoded, 0, _decoded.Length) / channels);
                if (read <= 0)
                {
                    if (!loop)
                    {
                        Volatile.Write(ref _dry, true);
                        return;
                    }
                    _reader.SeekTo(sound.LoopFrame);
                    continue;
                }
                for (var i = 0; i < read; i++)
                {
                    var place = (int)((_written + i) & (RING - 1)) * 2;
                    _ring[place] = _decoded[i * channels];
                    _ring[place + 1] = _decoded[i * channels + channels - 1];
                }
                Volatile.Write(ref _written, _written + read);
            }
        }
        catch (Exception e)
        {
            Log.Error($"The sound '{sound.Name}' breaks off", e);
            Volatile.Write(ref _dry, true);
        }
    }

    public void Close() => _reader?.Dispose();
}
