/*
 * Takes one file from request to release. Start asks VessaManager, and Answer either keeps the
 * assets in AssetData or hands the error to SeekRemedy, which starts again or ends in Fail.
 * Waiting code polls IsDone, which stays false while a remedy is sought. The bundle is held until
 * UnloadAsset gives it back.
 */
using Vessa;

namespace Velto;

/// <summary>One file on its way, and then its holder.</summary>
sealed class AssetRequestOp(string assetBundleName, string? assetName) : IAssetRequestOp
{
    int _loadId,
        _revision;

    public event Action<string, ulong, ulong>? OnProgress;
    public string AssetBundleName => assetBundleName;
    public string? AssetName => assetName;
    public bool IsDone { get; private set; }
    public bool IsCanceled { get; private set; }
    public string? Error { get; private set; }
    public int RetryCount { get; private set; }
    public ILoadAssetData? AssetData { get; private set; }
    /// <summary>
    /// Also true after a failure or a cancel, since there is no data then either.
    /// </summary>
    public bool IsReleased => IsDone && AssetData is null;

    public T? GetAsset<T>()
        where T : Asset => GetAllAssets()?.OfType<T>().FirstOrDefault();

    public T? GetAsset<T>(int index)
        where T : Asset => GetAllAssets() is { } assets && index >= 0 && index < assets.Length ? assets[index] as T : null;

    public Asset?[]? GetAllAssets() => AssetData?.AllAssets;

    public void Start()
    {
        IsDone = false;
        IsCanceled = false;
        Error = null;
        // Kept so that SeekRemedy can ask whether the list of files has changed since this attempt
        // began.
        _revision = VessaManager.DbRevision;
        if (VessaManager.IsSetUp)
            _loadId = VessaManager.LoadAssetBundle(
                assetBundleName,
                Answer,
                (name, received, size) => OnProgress?.Invoke(name, received, size)
            );
        else
        {
            IsDone = true;
            Error = "The asset delivery is not set up yet.";
        }
    }

    void Answer(IAssetOperator? bundle, LoadError? error)
    {
        // An answer can still come after Cancel. Nobody would hold its bundle, so it is given back
        // here.
        if (IsDone)
        {
            bundle?.Unload();
            return;
        }
        if (bundle is not null)
        {
            var all = bundle.LoadAllAssets<Asset>()!;
            if (all.Length == 0)
            {
                bundle.Unload();
                Fail(new Error(LoadErrorCode.LoadUnknownReason, "There is nothing in it."));
                return;
            }
            IsDone = true;
            // A bundle with a single asset gives that one whatever name was asked for; only among
            // several does the name choose.
            AssetData = new LoadAssetData(
                bundle,
                assetName,
                string.IsNullOrEmpty(assetName) || all.Length == 1 ? (Asset?[])all : [bundle.LoadAsset<Asset>(assetName)]
            );
            return;
        }
        if (error is not null && VeltoAssetManager.Instance.Live is { } assets)
            assets.Run(SeekRemedy(assets, error));
        else
            Fail(error);
    }

    // Whoever waits for the file goes on waiting meanwhile.
    async Routine SeekRemedy(VeltoAssetManager assets, LoadError error)
    {
        var again = await assets.HasNewerList(error, _revision);
        if (!again && !IsDone && error.HasRemedy && assets.Stalled is { } ask)
            again = await ask(error);
        // The request may have been cancelled during the waits above, and Start would bring it
        // back to life.
        if (IsDone)
            return;
        if (again)
            Start();
        else
            Fail(error);
    }

    void Fail(LoadError? error)
    {
        IsDone = true;
        Error =
            $"AssetBundleLoadError AssetBundleName:{assetBundleName}[Dep:{error?.Dependency}] ErrorCode:{error?.Code} ErrorMsg:{error?.Message} isLoadDataNullOrEmpty:{AssetData is null}";
        if (error?.Code is not (LoadErrorCode.LoadCancel or DownloadErrorCode.NetworkCancel))
            Log.Error(Error);
    }

    public void Retry()
    {
        if (!IsDone)
            return;
        // Comes before Start, whose answer overwrites AssetData; the old bundle would lose its
        // holder.
        UnloadAsset();
        // Counts only calls of Retry, not the new starts made by SeekRemedy.
        RetryCount++;
        Start();
    }

    public void Cancel()
    {
        if (IsDone)
            return;
        // Set before the load is cancelled, so that Answer drops whatever still arrives.
        IsDone = IsCanceled = true;
        if (_loadId > 0) // else it has not begun
            VessaManager.CancelLoadingAssetBundle(_loadId);
    }

    public void UnloadAsset()
    {
        Cancel();
        AssetData?.Unload();
        AssetData = null;
    }

    public void SetUnloadTriggerObject(SceneObject? triggerObject) => VeltoAssetManager.Instance.SetUnloadTrigger(triggerObject, this);
}
