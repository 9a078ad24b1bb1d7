/*
 * Turns a name into an opened Bundle: Load has the base class's Read deliver the checked bytes,
 * parses them on a worker and passes the bundle or an error to onComplete. Routines run through
 * the LoadExecutor, and a fault while reading or parsing becomes an error too.
 */
namespace Vessa;

/// <summary>Opens asset bundles from the cache, fetching them first when needed.</summary>
class VessaAssetBundleLoader(VessaCaching caching) : VessaBaseLoader(caching, isResource: false), ILoader<Bundle>
{
    readonly VessaCaching _caching = caching;

    protected override Item? GetItemByName(string name) => VessaManager.Internal.DataManager.GetAssetBundleItemByName(name);

    public void LoadFromCacheOrDownload(string name, Action<Bundle?, LoadError?> onComplete, OnDownloadProgress? onProgress = null) =>
        VessaManager.Internal.LoadExecutor.Run(Load(name, onComplete, onProgress));

    async Routine Load(string name, Action<Bundle?, LoadError?> onComplete, OnDownloadProgress? onProgress)
    {
        Bundle? bundle = null;
        LoadError? error;
        try
        {
            (var bytes, error) = await Read(name, onProgress);
            if (bytes is not null)
                bundle = await Workers.Run(() => Bundle.Read(bytes, name));
        }
        catch (Exception e) when (Routine.IsFault(e)) // whatever it is, somebody waits for an answer
        {
            error = new Error(LoadErrorCode.LoadUnknownReason, $"Load failed! FileName='{name}' {e.Message}");
        }
        // Locked before the callback, so that clean-up can't delete a bundle its user was just
        // given. The item is looked up again because the list may have changed during the load.
        if (bundle is not null && GetItemByName(name) is { } item)
            _caching.LockStorage(VessaCaching.Bucket(item, isResource: false));
        VessaManager.Safely(() => onComplete(bundle, error));
    }
}
