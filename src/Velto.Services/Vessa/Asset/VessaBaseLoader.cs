/*
 * Brings an asset's file into the cache and, for the loaders built on it, back out as bytes.
 * PreDownload answers at once for a cached file or an error; otherwise Start has booked space and
 * begun a transfer, and the callbacks wait in _callbackPool until it ends. Read runs PreDownload,
 * waits for its answer and checks the digest of what lies on the disk. The subclass supplies the
 * item lookup. The pool has no lock, so PreDownload and the end of a transfer must run on one
 * thread.
 */
namespace Vessa;

/// <summary>Downloads into the cache; whoever asks for an asset that is on its way joins that download.</summary>
abstract class VessaBaseLoader(VessaCaching caching, bool isResource) : ILoader
{
    readonly Dictionary<string, CallbackEvents> _callbackPool = [];

    sealed class CallbackEvents
    {
        public Action<DownloadError?>? OnComplete;
        public OnDownloadProgress? OnProgress;
    }

    public bool CanDownloadWithoutLoad => true;

    protected abstract Item? GetItemByName(string name);

    protected virtual void Download(Item item, FileTransfer file) =>
        VessaManager.Internal.API.DownloadObject(item.objectName, isResource, file);

    public void PreDownload(string name, Action<DownloadError?>? onComplete, OnDownloadProgress? onProgress = null)
    {
        if (_callbackPool.TryGetValue(name, out var waiting))
        {
            waiting.OnComplete += onComplete;
            waiting.OnProgress += onProgress;
            return;
        }
        var error = Start(name, out var isCached);
        // Stored only after Start has returned, so Download must not report the end of a transfer
        // from within its own call: the entry wouldn't be there to be found.
        if (error is null && !isCached)
            _callbackPool[name] = new() { OnComplete = onComplete, OnProgress = onProgress };
        else
            VessaManager.Safely(() => onComplete?.Invoke(error));
    }

    Error? Start(string name, out bool isCached)
    {
        isCached = false;
        if (GetItemByName(name) is not { IsSafe: true } item)
            return Error.CreateDatabaseNotFoundError(name);
        string bucket = VessaCaching.Bucket(item, isResource),
            fileName = VessaCaching.FileName(item, isResource);
        var state = caching.IsCached(bucket, fileName, item.size);
        if (isCached = state == CacheState.Latest)
            return null;
        // A bucket holds one file, so the old one goes before the new one comes. While it is
        // locked, DeleteCache refuses and no download starts.
        if (state == CacheState.Old && !caching.DeleteCache(bucket))
            return new(LoadErrorCode.LoadUnknownReason, $"Old file couldn't delete! FileName='{bucket}'");
        if (!caching.BookOccupied(item.size))
            return new(DownloadErrorCode.IOStorageFull, $"No space to downlaod file: name='{item.name}'");

        var path = caching.GetDownloadDestination(bucket);
        var size = item.size; // a new list may change the item before the file is here
        Download(
            item,
            new(
                path,
                item.md5,
                size,
                () => caching.DefiniteOccupied(path, bucket, fileName, size),
                error =>
                {
                    // On success DefiniteOccupied has already swapped the booking for the file
                    // itself; only a failure still holds it.
                    if (error is not null)
                        caching.FreeOccupied(size);
                    // Taken out before the callbacks run, so that one asking for the same name
                    // again starts anew instead of joining a finished transfer.
                    _callbackPool.Remove(name, out var waiting);
                    foreach (var callback in Delegate.EnumerateInvocationList(waiting?.OnComplete))
                        VessaManager.Safely(() => callback(error));
                }
            )
            {
                // Progress looks into the pool at each report, so those who joined later hear of
                // it too.
                Name = item.name,
                OnProgress = (received, total) => _callbackPool.GetValueOrDefault(name)?.OnProgress?.Invoke(name, received, total),
            }
        );
        return null;
    }

    /// <summary>The cached file's bytes. A file that was damaged on the disk is fetched again, once.</summary>
    public async Routine<(byte[]? Bytes, LoadError? Error)> Read(string name, OnDownloadProgress? onProgress)
    {
        // Two rounds at most. If the list changes during the first download, IsCached no longer
        // says Latest and round two fetches the new file; a failure there is returned as an error.
        for (var attempt = 0; ; attempt++)
        {
            var isHere = false;
            DownloadError? error = null;
            PreDownload(
                name,
                result =>
                {
                    isHere = true;
                    error = result;
                },
                onProgress
            );
            await Wait.Until(() => isHere);
            if (error is not null)
                return (null, (LoadError)error);
            if (GetItemByName(name) is not { } item)
                return (null, Error.CreateDatabaseNotFoundError(name));
            string bucket = VessaCaching.Bucket(item, isResource),
                fileName = VessaCaching.FileName(item, isResource),
                path = caching.GetStorageFilePath(bucket, fileName),
                digest = item.md5;
            // What the list has changed in the meantime is not here yet.
            if (attempt == 0 && caching.IsCached(bucket, fileName, item.size) != CacheState.Latest)
                continue;
            var bytes = await Workers.Run(() =>
                File.Exists(path) && FileUtil.ReadAllBytes(path) is { } read && Marlo.MD5.Hash(read) == digest ? read : null
            );
            if (bytes is not null)
            {
                caching.UpdateReferenceDate(bucket);
                return (bytes, null);
            }
            VessaManager.Logger.Log(LogLevel.Warning, "Vessa/Loader", $"'{name}' is damaged on the disk or gone from it");
            // It may also have made room for another download meanwhile.
            var isGone = caching.IsCached(bucket, fileName, item.size) == CacheState.None;
            // A file that is gone needs no deleting and is fetched again. A damaged one that is
            // locked can't be replaced, so the load ends here.
            if (attempt > 0 || !isGone && !caching.DeleteCache(bucket))
                return (null, new Error(LoadErrorCode.LoadUnknownReason, $"Load failed! FileName='{bucket}'"));
        }
    }
}
