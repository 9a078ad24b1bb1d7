namespace Vessa;

/// <summary>The load of one bundle, shared by all who need it.</summary>
sealed class AssetBundleLoadRequest(AssetBundleData assetbundledata, OnDownloadProgress? onProgress)
{
    public string Name => assetbundledata.AssetBundleName;
    public LoadStaus Status { get; private set; }
    public LoadError? ErrorInfo { get; private set; }

    /// <summary>Downloaded, so that it takes a place among the loads only for the load itself.</summary>
    public bool CanExecute { get; private set; }

    public void Prepare() =>
        VessaManager.AssetBundleLoader.PreDownload(
            Name,
            error =>
            {
                if (error is not null && error.Code.EndsWith(".cancel", StringComparison.Ordinal))
                    Panic((LoadError)error);
                CanExecute = true;
            },
            onProgress
        );

    public async Routine Execute()
    {
        if (Status != LoadStaus.NotStart)
            return;
        if (assetbundledata.ReferenceCount == 0)
        {
            Status = LoadStaus.Cancel; // nobody wants it any more
            return;
        }
        Status = LoadStaus.Loading;
        VessaManager.AssetBundleLoader.LoadFromCacheOrDownload(
            Name,
            (bundle, error) =>
            {
                (assetbundledata.AssetBundle, ErrorInfo) = (bundle, error);
                Status = bundle is null ? LoadStaus.Error : LoadStaus.Complete;
            },
            onProgress
        );
        await Wait.Until(() => Status != LoadStaus.Loading);
    }

    /// <summary>Ends a load that has not begun.</summary>
    public void Panic(LoadError error)
    {
        if (Status == LoadStaus.NotStart)
            (Status, ErrorInfo) = (LoadStaus.Error, error);
    }
}
