namespace Velto;

/// <summary>Fetches a movie and plays it over the whole screen, with one button.</summary>
public class VeltoFullScreenVideo : Component
{
    [Scene]
    VeltoButtonBase _btn;

    [Scene]
    MoviePlayer _media;

    public Action? OnEnd { get; set; }
    public Action? OnLoadEnd { get; set; }
    public Action? OnError { get; set; }
    public Action? OnButtonClick { get; set; }

    /// <summary>Without it the movie plays to its end.</summary>
    public bool HasButton { get; set; } = true;

    public void Play(string url)
    {
        _btn.OnClickHandler = () => OnButtonClick?.Invoke();
        Run(Show(url));
    }

    async Routine Show(string url)
    {
        var audio = VeltoAudioManager.Instance;
        audio.StopBGM(0.5f, null);
        try
        {
            // Beside the address lie the two files that this player understands.
            var files = await Workers.Of(
                Task.WhenAll(WebFiles.Get(Path.ChangeExtension(url, ".webp")), WebFiles.Get(Path.ChangeExtension(url, ".ogg")))
            );
            _media.Open(files[0], await Workers.Run(() => Sound.Decode("movie", files[1])), audio.VolumeData.bgmVolume);
            Log.Info("movie ready");
            OnLoadEnd?.Invoke();
            _btn.Object.Active = HasButton;
            await _media.Play();
        }
        catch (Exception fault) when (fault is HttpRequestException or TaskCanceledException or InvalidDataException or ArgumentException) // the last is the sound's decoder
        {
            Log.Error($"movie error. errorCode: {fault.GetType().Name}, errorCodeExtra: {fault.Message}");
            OnError?.Invoke();
            return;
        }
        Log.Info("movie end");
        End();
    }

    public void Pause() => _media.IsPaused = true;

    public void Play() => _media.IsPaused = false;

    public void End()
    {
        OnEnd?.Invoke();
        Object.Destroy();
    }
}
