namespace Vessa;

/// <summary>Holds one bundle for as long as its object lives, and takes assets out of it.</summary>
/// <remarks>Its routines run on the client's executor, so that they go on while the object is inactive.</remarks>
[Spare]
public sealed class AssetLoader : Component
{
    public const string ImplicitMainAssetName = "";

    public enum LoadState
    {
        BeforeLoad,
        Loading,
        Loaded,
        Fail,
        Cancel,
    }

    public delegate void LoadAssetBundleCompleteEvent(IAssetOperator? bundle, LoadError? error);

    public delegate void LoadAssetCompleteEvent(Asset? asset, AssetLoaderError? error);

    /// <summary>An asset that is taken out as soon as the bundle is there.</summary>
    public sealed record RequestAssetData(string name, LoadAssetCompleteEvent? onCompleteEvent);

    // Without a name only the bundle is wanted.
    sealed class Request(string? assetName, Action<Error?> answer)
    {
        public string? AssetName => assetName;

        public void Answer(Error? error) => VessaManager.Safely(() => answer(error));
    }

    readonly Dictionary<string, Asset> _assetDictionary = [];
    readonly List<Request> _waiting = [];
    LoadAssetBundleCompleteEvent? _onCompleteLoadAssetBundle;
    IAssetOperator? _operator;
    LoadState _assetBundleLoadStatus;
    int _requestId = -1;

    public string AssetBundleName { get; private set; } = "";
    public bool AutoLoad { get; set; }
    public RequestAssetData[] Requests { get; set; } = [];

    /// <summary>False once a load has begun.</summary>
    public bool Setup(string assetBundleName)
    {
        if (_assetBundleLoadStatus != LoadState.BeforeLoad)
            return false;
        AssetBundleName = assetBundleName;
        return true;
    }

    public void SetCompleteLoadAssetBundle(LoadAssetBundleCompleteEvent? onComplete) => _onCompleteLoadAssetBundle = onComplete;

    protected override void OnFirstFrame()
    {
        if (!AutoLoad || AssetBundleName.Length == 0)
            return;
        if (Requests.Length > 0)
            Ask(new(null, static _ => { }));
        else
            LoadAsset<Asset>(null);
    }

    public void LoadAsset<T>(Action<T?, AssetLoaderError?>? onComplete)
        where T : Asset => Ask(RequestFor(ImplicitMainAssetName, onComplete));

    public void LoadAsset<T>(string? assetName, Action<T?, AssetLoaderError?>? onComplete)
        where T : Asset
    {
        var request = RequestFor(assetName ?? "", onComplete);
        if (string.IsNullOrEmpty(assetName))
            request.Answer(new(AssetLoaderErrorCode.AssetLoaderIncorrectName, "Asset name is empty!"));
        else
            Ask(request);
    }

    public T? GetAsset<T>()
        where T : Asset => _assetDictionary.Count == 1 ? _assetDictionary.Values.First() as T : GetAsset<T>(ImplicitMainAssetName);

    public T? GetAsset<T>(string assetName)
        where T : Asset => _assetDictionary.GetValueOrDefault(assetName) as T;

    public bool SetLoadingTopPriority() =>
        _assetBundleLoadStatus == LoadState.Loading && VessaManager.SetTopPriorityLoadingAssetBundle(_requestId);

    public bool CancelLoadingAssetBundle()
    {
        if (_assetBundleLoadStatus is not (LoadState.BeforeLoad or LoadState.Loading))
            return false;
        var isCancelled = _requestId < 0 || VessaManager.CancelLoadingAssetBundle(_requestId); // which answers all who wait
        _assetBundleLoadStatus = LoadState.Cancel;
        _requestId = -1;
        AnswerAll(_ => CancelError());
        return isCancelled;
    }

    public void Unload()
    {
        if (_operator is null)
            return;
        _operator.Unload();
        _operator = null;
        _assetBundleLoadStatus = LoadState.BeforeLoad;
        _assetDictionary.Clear();
    }

    protected override void OnDestroyed()
    {
        _onCompleteLoadAssetBundle = null;
        AnswerAll(request =>
            new(
                LoadErrorCode.LoadCancel,
                "Loading asset is canceled for destroy: AB={0}, asset={1}",
                AssetBundleName,
                request.AssetName ?? ""
            )
        );
        CancelLoadingAssetBundle();
        Unload();
    }

    Request RequestFor<T>(string assetName, Action<T?, AssetLoaderError?>? onComplete)
        where T : Asset =>
        new(
            assetName,
            error =>
            {
                var asset = error is null ? _assetDictionary[assetName] : null;
                if (asset is not (null or T))
                    error = CreateTypeDifferedError(assetName, asset.GetType(), typeof(T));
                onComplete?.Invoke(asset as T, error);
            }
        );

    void Ask(Request request)
    {
        if (_assetBundleLoadStatus == LoadState.Loaded)
            request.Answer(TakeOut(request.AssetName));
        else if (_assetBundleLoadStatus == LoadState.Cancel)
            request.Answer(CancelError());
        else
        {
            _waiting.Add(request);
            if (_assetBundleLoadStatus == LoadState.Loading)
                return;
            _assetBundleLoadStatus = LoadState.Loading;
            (VessaManager.Internal.IsReady ? VessaManager.Internal.LoadExecutor : (Component)this).Run(LoadBundle());
        }
    }

    async Routine LoadBundle()
    {
        await Wait.Until(static () => VessaManager.Internal.IsReady);
        if (_assetBundleLoadStatus != LoadState.Loading)
            return;
        var id = VessaManager.LoadAssetBundle(AssetBundleName, OnBundleLoaded);
        if (_assetBundleLoadStatus == LoadState.Loading) // else it has answered already
            _requestId = id;
    }

    void OnBundleLoaded(IAssetOperator? bundle, LoadError? error)
    {
        if (_assetBundleLoadStatus != LoadState.Loading)
        {
            bundle?.Unload();
            return;
        }
        _operator = bundle;
        _requestId = -1;
        _assetBundleLoadStatus = error is null ? LoadState.Loaded : LoadState.Fail;
        AnswerAll(request => error is null ? TakeOut(request.AssetName) : new(error.Code, error.Message));
        if (error is null)
            foreach (var (name, onComplete) in Requests)
                RequestFor<Asset>(name, (asset, failure) => onComplete?.Invoke(asset, failure)).Answer(TakeOut(name));
        _onCompleteLoadAssetBundle?.Invoke(bundle, error);
    }

    // An answer may ask for more.
    void AnswerAll(Func<Request, Error?> outcome)
    {
        Request[] requests = [.. _waiting];
        _waiting.Clear();
        foreach (var request in requests)
            request.Answer(outcome(request));
    }

    /// <summary>Null when the asset is at hand afterwards.</summary>
    Error? TakeOut(string? assetName)
    {
        if (assetName is null || _assetDictionary.ContainsKey(assetName))
            return null;
        var name = Path.GetFileName(assetName);
        if (assetName != ImplicitMainAssetName && name.Length == 0)
            return IncorrectName("{0} - name: {1}", assetName, name);
        var load = assetName == ImplicitMainAssetName ? _operator?.LoadAssetAsync<Asset>() : _operator?.LoadAssetAsync<Asset>(name);
        if (load is null)
            return IncorrectName("{0} - LoadAssetAsync return null! request name:{1}", AssetBundleName, assetName);
        if (load.asset is not { } asset)
            return IncorrectName("{0} - request asset name: {1}", AssetBundleName, assetName);
        _assetDictionary[assetName] = asset;
        return null;
    }

    Error CancelError() => new(LoadErrorCode.LoadCancel, "Cancel before loading:{0}", AssetBundleName);

    static Error IncorrectName(string format, params string[] values) => new(AssetLoaderErrorCode.AssetLoaderIncorrectName, format, values);

    static Error CreateTypeDifferedError(string assetName, Type actual, Type asked) =>
        new(
            AssetLoaderErrorCode.AssetLoaderTypeDiffered,
            "{0} is type differed - Actual Type[{1}] (Parameter Type[{2}])",
            assetName == ImplicitMainAssetName ? "mainAsset" : assetName,
            actual.Name,
            asked.Name
        );
}
