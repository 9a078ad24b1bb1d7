namespace Vessa;

/// <summary>The load of one bundle, shared by all who need it.</summary>
sealed class AssetBundleLoadRequest(AssetBundleData assetbundledata, OnDownloadProgress? onProgress) : BaseRequest
{
    public override string Name => assetbundledata.AssetBundleName;
    public LoadStaus Status { get; private set; }
    public LoadError? ErrorInfo { get; private set; }

    public override void Prepare()
    {
        if (!VessaManager.AssetBundleLoader.CanDownloadWithoutLoad)
        {
            CanExecute = true;
            return;
        }
        VessaManager.AssetBundleLoader.PreDownload(
            Name,
            error =>
            {
                if (error is not null && error.Code.EndsWith(".cancel", StringComparison.Ordinal))
                    Panic((Error)error);
                CanExecute = true;
            },
            onProgress
        );
    }

    public override async Routine Execute()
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
                assetbundledata.AssetBundle = bundle;
                ErrorInfo = error;
                Status = bundle is null ? LoadStaus.Error : LoadStaus.Complete;
            },
            onProgress
        );
        await Wait.Until(() => Status != LoadStaus.Loading);
    }

    public override void Panic(Error error)
    {
        if (Status == LoadStaus.NotStart)
        {
            Status = LoadStaus.Error;
            ErrorInfo = error;
        }
    }
}
