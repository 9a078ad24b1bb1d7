using SkiaSharp;

namespace Velto;

/// <summary>Shows an animated WebP in its object's rectangle and plays a sound to it. One picture is in memory at a time.</summary>
public sealed class MoviePlayer : Component
{
    readonly SoundGroup _speaker = new("Movie", 1);
    SKCodec? _codec;
    Texture? _shown;
    Sound? _sound;
    Playing? _playing;

    public bool IsPaused
    {
        get;
        set
        {
            field = value;
            _playing?.IsPaused = value;
        }
    }

    /// <summary>Seconds that have been shown.</summary>
    public float Time { get; private set; }

    /// <summary>The sound belongs to the player from now on. What is no movie ends in an InvalidDataException.</summary>
    public void Open(byte[] webp, Sound sound, float volume)
    {
        _sound = sound;
        _speaker.Volume = volume;
        using var data = SKData.CreateCopy(webp);
        _codec = SKCodec.Create(data);
        if (_codec is not { FrameCount: > 0 })
            throw new InvalidDataException("This is no animated WebP.");
    }

    /// <summary>Ends with the last picture, or with an InvalidDataException at one that is damaged.</summary>
    public async Routine Play()
    {
        var screen = Object.GetOrAdd<Image>();
        var frames = _codec!.FrameInfo;
        var end = 0f;
        _playing = _speaker.Play(_sound);
        for (var i = 0; i < frames.Length; i++)
        {
            var next = Decode(i);
            screen.Sprite = next;
            _shown?.Destroy();
            _shown = next;
            for (end += frames[i].Duration / 1000f; Time < end; Time += IsPaused ? 0 : Clock.RealDelta)
                await Wait.Frame;
        }
    }

    Texture Decode(int frame)
    {
        var pixels = new SKBitmap(new SKImageInfo(_codec!.Info.Width, _codec.Info.Height, Texture.Format, SKAlphaType.Premul));
        var result = _codec.GetPixels(pixels.Info, pixels.GetPixels(), new SKCodecOptions(frame));
        if (result == SKCodecResult.Success)
            return Texture.Of(pixels);
        pixels.Dispose();
        throw new InvalidDataException($"Picture {frame} of the movie can't be read: {result}.");
    }

    protected override void OnDestroyed()
    {
        _playing?.Stop();
        _sound?.Destroy();
        _shown?.Destroy();
        _codec?.Dispose();
    }
}
