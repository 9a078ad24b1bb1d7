using Vessa;

namespace Velto;

/// <summary>The game's one door to the asset delivery: updates the list, downloads ahead, loads and gives back assets.</summary>
public class VeltoAssetManager : Singleton<VeltoAssetManager>
{
    const int MAX_DOWNLOAD_REQUEST = 100,
        MAX_PARAREL_DOWNLOAD = 4,
        FILES_OF_A_HURRIED_SCREEN = 120,
        ASSET_DELETE_ELAPSED_TIME = 10 * 24 * 60 * 60;

    readonly List<(SceneObject Object, AssetRequestOp Request)> _unloadTriggers = [];
    VessaSettings? _settings;
    bool _isRenewing;

    // They overlap, and none may take back what another still needs.
    int _hurriedScreens,
        _listsOnTheirWay;
    (int Downloads, int Loads) _usualParallel;

    /// <summary>Of the running download of many files, from 0 to 1.</summary>
    public float PreDownloadProgress { get; private set; }
    public int VessaSettingVersion { get; private set; }

    /// <summary>Asks the player whether a file that is needed now and did not come is tried again. Without, or if not, its screen makes do with a stand-in.</summary>
    public Func<DownloadError, Routine<bool>>? Stalled { get; set; }
    internal PictureShelf Pictures => field ??= new(this);

    // ---- the delivery

    /// <param name="baseVersion">From the common settings.</param>
    public void Setup(int baseVersion)
    {
        var settings = _settings = VeltoVessaSetting.GetVessaSetting();
        settings.version = VessaSettingVersion = baseVersion + 2;
        // A bundle is held for as long as somebody uses its assets, so they can go together.
        settings.unloadAll = true;
        VessaManager.Setup(settings, reset: true);
        VessaManager.Caching.MaximumAvailableDiskSpace = 0;
    }

    /// <summary>For services that have come back at another address.</summary>
    public void FollowServices() => _settings?.url = VeltoVessaSetting.GetVessaSetting().url;

    /// <param name="onComplete">Without an error the list is the latest.</param>
    /// <param name="reset">Begins the list anew. Our delivery always sends the whole list, which can't be merged into an older one.</param>
    public void StartVessaDbUpdate(Action<DownloadError?>? onComplete, bool reset) =>
        VessaManager.StartDbUpdate(
            error =>
            {
                Pictures.Clear();
                if (error is null)
                    VessaManager.DeleteAllUnused();
                else
                    Log.Warn($"StartVessaDbUpdate ErrorCode: {error.Code} ErrorMsg: {error.Message}");
                onComplete?.Invoke(error);
            },
            reset
        );

    /// <summary>Whether a file failed because the delivery has replaced it since the list was fetched. The newer list is in force then.</summary>
    /// <param name="revision">Of the list by which the file was asked for.</param>
    internal async Routine<bool> HasNewerList(DownloadError error, int revision)
    {
        if (error.Code is not (DownloadErrorCode.NetworkNotFound or DownloadErrorCode.NetworkMd5Checksum))
            return false;
        if (!_isRenewing && VessaManager.DbRevision == revision)
        {
            _isRenewing = true; // once for all who ask
            StartVessaDbUpdate(_ => _isRenewing = false, reset: true);
        }
        await Wait.Until(() => !_isRenewing);
        return VessaManager.DbRevision != revision;
    }

    /// <summary>False when something is in use and stays.</summary>
    public async Routine<bool> CleanCache()
    {
        if (!VessaManager.IsSetUp)
            Setup(0); // before the login nobody has told the version, and the files lie at the same place in all
        var caching = VessaManager.Caching;
        return await Workers.Run(caching.CleanCache);
    }

    /// <summary>Those that nothing has used for ten days.</summary>
    public async Routine DeleteExpiredCaches()
    {
        var caching = VessaManager.Caching;
        caching.ExpirationDelay = ASSET_DELETE_ELAPSED_TIME;
        await Workers.Run(caching.DeleteExpiredCaches);
        caching.ExpirationDelay = 0;
    }

    public List<string> GetAllAssetBundleNameList() => [.. VessaManager.Database.GetAllAssetBundleNames()];

    /// <summary>Bytes still to be downloaded.</summary>
    public long GetTotalAssetBundlesSize(List<string> assetBundleNames) =>
        VessaManager.GetTotalAssetBundlesSizeToDownload(assetBundleNames);

    public long GetTotalAssetBundlesSize() => GetTotalAssetBundlesSize(GetAllAssetBundleNameList());

    /// <summary>Keeps files from being deleted as the oldest.</summary>
    public void MarkAssetBundlesAsUsed(List<string>? assetBundleNames)
    {
        foreach (var name in assetBundleNames ?? [])
            VessaManager.Caching.MarkAssetBundleAsUsed(name);
    }

    public void AbortAll()
    {
        VessaManager.DownloadExecutor.AbortAll();
        VessaManager.LoadExecutor.AbortAll();
    }

    // ---- how many files come at the same time

    /// <summary>For screens that bring many small files, each of which takes some frames however small it is.</summary>
    public static void HurryFor(Component screen)
    {
        if (Instance.Live is not { } assets || !VessaManager.IsSetUp)
            return;
        assets.Count(ref assets._hurriedScreens, 1);
        R3.Disposable.Create(() => assets.Count(ref assets._hurriedScreens, -1)).EndWith(screen);
    }

    /// <summary>For what the player looks at already: of all that has been asked for, it comes next.</summary>
    public static void PutFirst(string assetBundleName)
    {
        if (!VessaManager.IsSetUp)
            return;
        VessaManager.DownloadExecutor.SetTopPriority(assetBundleName);
        VessaManager.LoadExecutor.SetTopPriority(assetBundleName);
    }

    void Count(ref int holders, int change)
    {
        if (_hurriedScreens + _listsOnTheirWay == 0)
            _usualParallel = (VessaManager.DownloadExecutor.MaxParallel, VessaManager.LoadExecutor.MaxParallel);
        holders += change;
        if (!VessaManager.IsSetUp)
            return;
        VessaManager.LoadExecutor.MaxParallel = _hurriedScreens > 0 ? FILES_OF_A_HURRIED_SCREEN : _usualParallel.Loads;
        VessaManager.DownloadExecutor.MaxParallel =
            _hurriedScreens > 0 ? FILES_OF_A_HURRIED_SCREEN
            : _listsOnTheirWay > 0 ? MAX_PARAREL_DOWNLOAD
            : _usualParallel.Downloads;
    }

    // ---- downloads ahead of use

    public void PreDownload(string assetBundleName, Action<DownloadError?>? onComplete, OnDownloadProgress? onDownloadProgress = null)
    {
        var revision = VessaManager.DbRevision;
        VessaManager.AssetBundleLoader.PreDownload(
            assetBundleName,
            error =>
            {
                if (error is null)
                    onComplete?.Invoke(null);
                else
                    Run(AnswerFailure(error));
            },
            onDownloadProgress
        );

        async Routine AnswerFailure(DownloadError error)
        {
            if (await HasNewerList(error, revision))
            {
                PreDownload(assetBundleName, onComplete, onDownloadProgress);
                return;
            }
            if (error.Code != DownloadErrorCode.NetworkCancel)
                Log.Warn($"PreDownload DownloadError ErrorCode: {error.Code} ErrorMsg: {error.Message} AseetBundleName: {assetBundleName}");
            onComplete?.Invoke(error);
        }
    }

    /// <param name="assetBundleNames">Those that are here already are taken out of the list.</param>
    /// <param name="onComplete">Gets all failures; null when there was nothing to do.</param>
    /// <param name="onError">With it the first failure ends everything.</param>
    public void PreDownload(
        List<string> assetBundleNames,
        Action<List<DownloadError>?>? onComplete,
        Action<DownloadError>? onError = null,
        OnDownloadProgress? onDownloadProgress = null
    ) => Run(DownloadAll(assetBundleNames, onComplete, onError, onDownloadProgress));

    async Routine DownloadAll(
        List<string> names,
        Action<List<DownloadError>?>? onComplete,
        Action<DownloadError>? onError,
        OnDownloadProgress? onProgress
    )
    {
        names.RemoveAll(VessaManager.Caching.IsLatestAssetBundleCached);
        if (names.Count == 0)
        {
            onComplete?.Invoke(null);
            return;
        }
        var errors = new List<DownloadError>();
        DownloadError? fatal = null;
        Count(ref _listsOnTheirWay, 1);
        PreDownloadProgress = 0;
        int answered = 0,
            total = names.Count;
        // In portions, so that what somebody needs at once does not wait behind thousands.
        foreach (var portion in names.Chunk(MAX_DOWNLOAD_REQUEST))
        {
            var end = answered + portion.Length;
            foreach (var name in portion)
                PreDownload(name, Answer, onProgress);
            await Wait.Until(() => answered == end || fatal is not null);
            if (fatal is not null)
                break;
        }
        Count(ref _listsOnTheirWay, -1);
        if (fatal is null)
            onComplete?.Invoke(errors);
        else
        {
            VessaManager.DownloadExecutor.AbortAll();
            onError?.Invoke(fatal);
        }

        void Answer(DownloadError? error)
        {
            answered++;
            if (error is not null)
            {
                errors.Add(error);
                if (onError is not null)
                    fatal = error;
            }
            PreDownloadProgress = fatal is null ? (float)answered / total : 0;
        }
    }

    // ---- loading

    /// <param name="assetName">Null for all that is in the file.</param>
    /// <param name="unloadTriggerObject">When it is destroyed, the assets are given back; when it is already, none are loaded.</param>
    public IAssetRequestOp LoadAsset(string assetBundleName, string? assetName, SceneObject? unloadTriggerObject)
    {
        var request = new AssetRequestOp(assetBundleName, assetName);
        if (unloadTriggerObject is { IsDestroyed: true })
            request.Cancel();
        else
        {
            SetUnloadTrigger(unloadTriggerObject, request);
            request.Start();
        }
        return request;
    }

    public IAssetRequestOp LoadAllAssets(string assetBundleName, SceneObject? unloadTriggerObject) =>
        LoadAsset(assetBundleName, null, unloadTriggerObject);

    /// <summary>One after the other.</summary>
    public IAssetRequestGroupOp LoadAsset(AssetRequestInfo[] assetRequestInfos, SceneObject? unloadTriggerObject)
    {
        var group = new AssetRequestGroupOp(assetRequestInfos);
        Run(group.Load(this, unloadTriggerObject));
        return group;
    }

    internal void SetUnloadTrigger(SceneObject? triggerObject, AssetRequestOp request)
    {
        if (triggerObject == null)
            return;
        _unloadTriggers.RemoveAll(trigger => trigger.Request == request);
        _unloadTriggers.Add((triggerObject, request));
    }

    protected override void OnLateFrame()
    {
        for (var i = _unloadTriggers.Count - 1; i >= 0; i--)
        {
            var (triggerObject, request) = _unloadTriggers[i];
            if (triggerObject == null)
                request.UnloadAsset();
            else if (!request.IsReleased)
                continue;
            _unloadTriggers.RemoveAt(i);
        }
    }
}
