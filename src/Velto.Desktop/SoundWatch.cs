namespace Velto.Desktop;

/// <summary>Hears in the game's own time what a player would, keeps it for a person's ears, and finds what those should not meet.</summary>
/// <param name="folder">For the recording and the list of all sounds; empty keeps neither.</param>
/// <param name="tell">Hears of each fault as often as it is there.</param>
sealed class SoundWatch(string folder, Action<string> tell) : IDisposable
{
    const int Head = 44; // bytes of the recording before the samples
    const float Faintest = 0.1f,
        Loudest = 3, // times what a device can play; softened it is still a roar
        LongestFarewell = 3,
        ShortestPause = 1;

    sealed record Heard(string Name, TimeSpan From)
    {
        public TimeSpan Until;
        public float Peak,
            Level; // sinks slowly after each peak

        public bool IsMusic => VeltoAudioManager.IsMusic(Name);
        public bool IsTune => IsMusic || Name.StartsWith(AudioDefine.ME_CLIP_PREFIX, StringComparison.Ordinal);
    }

    readonly Dictionary<Voice, Heard> _sounds = [];
    readonly BinaryWriter? _recording = folder == "" ? null : Begin(folder);
    float[] _mix = [],
        _one = [];
    float _farewell;

    /// <summary>After each frame.</summary>
    public void Listen(Engine engine, TimeSpan now)
    {
        if (engine.Settings.Sound)
            return; // somebody hears it himself
        engine.Mixer ??= new();
        Array.Resize(ref _mix, Sound.RATE / Clock.Rate * 2);
        Array.Resize(ref _one, _mix.Length);
        Array.Clear(_mix);
        Heard[] tunes =
        [
            .. engine
                .Mixer.Voices.Where(static voice => !voice.Ended && !voice.IsPaused)
                .Select(voice => Hear(voice, now))
                .Where(static heard => heard.IsTune && heard.Level > Faintest),
        ];
        // A jingle may lie over music, but music waits for its end.
        _farewell = tunes is [.., { }, { IsMusic: true }] ? _farewell + Clock.RealDelta : 0;
        if (_farewell > LongestFarewell)
            tell($"two tunes sound at once: {string.Join(", ", tunes.Select(static tune => tune.Name))}");
        if (_mix.Max(MathF.Abs) > Loudest)
            tell("too much sounds at once");
        Mixer.Soften(_mix);
        foreach (var value in _mix)
            _recording?.Write((short)(value * short.MaxValue));
    }

    Heard Hear(Voice voice, TimeSpan now)
    {
        if (!_sounds.TryGetValue(voice, out var heard))
        {
            heard = new(voice.Sound.Name, now);
            var last = _sounds.Values.LastOrDefault(static other => other.IsMusic);
            if (last?.Name == heard.Name && (now - last.Until).TotalSeconds < ShortestPause)
                tell($"a tune breaks off and begins anew: {heard.Name}");
            _sounds[voice] = heard;
        }
        Array.Clear(_one);
        voice.Feed();
        voice.Mix(_one);
        for (var i = 0; i < _mix.Length; i++)
            _mix[i] += _one[i];
        var peak = _one.Max(MathF.Abs);
        heard.Peak = MathF.Max(heard.Peak, peak);
        heard.Level = MathF.Max(heard.Level * 0.9f, peak);
        heard.Until = now;
        return heard;
    }

    static BinaryWriter Begin(string folder)
    {
        Directory.CreateDirectory(folder);
        var recording = new BinaryWriter(File.Create(Path.Combine(folder, "sounds.wav")));
        recording.Write(new byte[Head]);
        return recording;
    }

    public void Dispose()
    {
        if (_recording is null)
            return;
        var size = (int)_recording.BaseStream.Length - Head;
        _recording.Seek(0, SeekOrigin.Begin);
        _recording.Write("RIFF"u8);
        _recording.Write(size + Head - 8);
        _recording.Write("WAVEfmt "u8);
        _recording.Write(16);
        _recording.Write((short)1); // plain samples
        _recording.Write((short)2);
        _recording.Write(Sound.RATE);
        _recording.Write(Sound.RATE * 4);
        _recording.Write((short)4);
        _recording.Write((short)16);
        _recording.Write("data"u8);
        _recording.Write(size);
        _recording.Dispose();
        File.WriteAllLines(
            Path.Combine(folder, "sounds.txt"),
            _sounds.Values.Select(static heard =>
                FormattableString.Invariant(
                    $"{heard.From.TotalSeconds, 8:0.00} to {heard.Until.TotalSeconds, 8:0.00}, peak {heard.Peak:0.00}: {heard.Name}"
                )
            )
        );
    }
}
