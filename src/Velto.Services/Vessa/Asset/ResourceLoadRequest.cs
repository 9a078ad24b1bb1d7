namespace Vessa;

/// <summary>The load of one single file.</summary>
/// <param name="read">Gets the file's bytes out of the cache.</param>
/// <param name="convert">Makes of them what was asked for; throws when they are something else.</param>
sealed class ResourceLoadRequest<T>(
    VessaResourceLoader loader,
    string name,
    Func<byte[], T> convert,
    Action<T?, LoadError?> callback,
    OnDownloadProgress? onProgress
) : BaseRequest
    where T : class
{
    DownloadError? _error;

    public override string Name => name;

    public override void Prepare() =>
        loader.PreDownload(
            name,
            error =>
            {
                _error = error;
                CanExecute = true;
            },
            onProgress
        );

    public override async Routine Execute()
    {
        T? value = null;
        var error = (LoadError?)_error;
        try
        {
            if (error is null)
            {
                (var bytes, error) = await loader.Read(name, onProgress);
                value = bytes is null ? null : convert(bytes);
            }
        }
        catch (Exception e) when (Routine.IsFault(e))
        {
            error = new Error(LoadErrorCode.LoadUnknownReason, $"Load failed! FileName='{name}' {e.Message}");
        }
        VessaManager.Safely(() => callback(value, error));
    }

    public override void Panic(Error error) => VessaManager.Safely(() => callback(null, error));
}
