using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Velto;

/// <summary>Adds up all voices for the sound device. Without a device sounds last as long as they would, and whoever wants to hear them asks the voices himself.</summary>
/// <remarks>
/// The device asks on a thread of its own, which must never wait: it reads one list of voices that the scene's thread replaces as a whole,
/// and takes music from rings that a third thread, the feeder, keeps full.
/// </remarks>
public sealed unsafe class Mixer : IDisposable
{
    readonly AutoResetEvent _hungry = new(false);
    readonly float[] _block = new float[2048];
    Voice[] _voices = [];
    Thread? _feeder;
    SDL_AudioStream* _stream;
    GCHandle _me;
    volatile bool _closing;

    // On a machine without a sound card it would print eight lines of its own beside our one.
    static void QuietAlsa()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libasound.so.2", out var alsa))
            ((delegate* unmanaged<delegate* unmanaged<void>, int>)NativeLibrary.GetExport(alsa, "snd_lib_error_set_handler"))(&Unheard);
    }

    [UnmanagedCallersOnly]
    static void Unheard() { }

    /// <summary>None when there is no device; that is said once in the log.</summary>
    internal static Mixer? Open()
    {
        QuietAlsa();
        var mixer = new Mixer();
        var wanted = new SDL_AudioSpec
        {
            channels = 2,
            format = SDL_AudioFormat.SDL_AUDIO_F32LE,
            freq = Sound.RATE,
        };
        mixer._me = GCHandle.Alloc(mixer);
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            mixer._stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &wanted, &Wanted, GCHandle.ToIntPtr(mixer._me));
        if (mixer._stream is not null && SDL_ResumeAudioStreamDevice(mixer._stream))
            return mixer;
        Log.Warn($"No sound: {SDL_GetError()}");
        mixer.Dispose();
        return null;
    }

    /// <summary>Holds all that is heard where it is.</summary>
    public void Pause(bool paused)
    {
        if (paused)
            SDL_PauseAudioStreamDevice(_stream);
        else
            SDL_ResumeAudioStreamDevice(_stream);
    }

    public IReadOnlyList<Voice> Voices => _voices;

    public void Add(Voice voice)
    {
        Volatile.Write(ref _voices, [.. _voices.Where(static v => !v.Ended), voice]);
        if (!voice.Streams || _stream is null)
            return;
        if (_feeder is null)
        {
            _feeder = new Thread(Feed) { IsBackground = true, Name = "Music" };
            _feeder.Start();
        }
        _hungry.Set();
    }

    void Feed()
    {
        List<Voice> open = [];
        while (!_closing)
        {
            foreach (var voice in Volatile.Read(ref _voices))
                if (voice.Streams && !open.Contains(voice))
                    open.Add(voice);
            foreach (var voice in open)
                if (voice.Ended)
                    voice.Close();
                else
                    voice.Feed();
            open.RemoveAll(static voice => voice.Ended);
            if (open.Count == 0)
                _hungry.WaitOne();
            else
                _hungry.WaitOne(50);
        }
        foreach (var voice in open)
            voice.Close();
    }

    /// <summary>The next piece of the mix, left and right in turn.</summary>
    public void Mix(Span<float> mix)
    {
        mix.Clear();
        foreach (var voice in Volatile.Read(ref _voices))
            voice.Mix(mix);
        Soften(mix);
    }

    /// <summary>Many loud sounds at once bend softly instead of crackling.</summary>
    public static void Soften(Span<float> mix)
    {
        foreach (ref var value in mix)
            if (MathF.Abs(value) > 0.85f)
                value = MathF.CopySign(0.85f + 0.15f * MathF.Tanh((MathF.Abs(value) - 0.85f) / 0.15f), value);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Wanted(nint me, SDL_AudioStream* stream, int bytes, int total)
    {
        var mixer = (Mixer)GCHandle.FromIntPtr(me).Target!;
        while (bytes > 0)
        {
            var block = mixer._block.AsSpan(0, Math.Min(mixer._block.Length, (bytes + 7) / 8 * 2));
            mixer.Mix(block);
            fixed (float* from = block)
                SDL_PutAudioStreamData(stream, (nint)from, block.Length * 4);
            bytes -= block.Length * 4;
        }
    }

    public void Dispose()
    {
        if (_stream is not null)
            SDL_DestroyAudioStream(_stream); // waits for a running callback
        _closing = true;
        _hungry.Set();
        _feeder?.Join();
        _hungry.Dispose();
        if (_me.IsAllocated)
            _me.Free();
    }
}
