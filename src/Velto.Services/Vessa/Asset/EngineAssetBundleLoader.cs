namespace Vessa;

/// <summary>Opens asset bundles from a cache that keeps nothing else. They are fetched under their own address, without asking for one first.</summary>
sealed class EngineAssetBundleLoader(EngineCaching caching) : VessaAssetBundleLoader(caching), ILoader<Bundle>
{
    readonly EngineCaching _caching = caching;

    bool ILoader.CanDownloadWithoutLoad => false;

    protected override void Download(Item item, FileTransfer file) => VessaManager.Internal.API.DownloadAssetBundle(item.objectName, file);

    /// <summary>Loads the bundle and lets it go again. Tells only of what went wrong with the download.</summary>
    void ILoader.PreDownload(string name, Action<DownloadError?>? onComplete, OnDownloadProgress? onProgress) =>
        LoadFromCacheOrDownload(
            name,
            (bundle, error) =>
            {
                if (bundle is not null && GetItemByName(name) is { } item)
                    _caching.UnlockAssetBundle(item);
                onComplete?.Invoke(DownloadErrorCode.Contains(error?.Code) ? error : null);
            },
            onProgress
        );
}
