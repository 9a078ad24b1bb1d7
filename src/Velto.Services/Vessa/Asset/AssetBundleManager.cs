namespace Vessa;

/// <summary>Loads bundles together with all they need, keeps them while somebody uses them, and lets them go one a frame.</summary>
sealed class AssetBundleManager : Component
{
    readonly Dictionary<string, AssetBundleData> _assetList = [];
    readonly Queue<AssetBundleData> _assetBundleDeleteQueue = [];
    readonly Dictionary<int, PendingLoad> _pending = [];
    readonly List<int> _ids = [];
    int _loadRequestID;

    /// <summary>Whether assets go with their bundle.</summary>
    public bool DefaultUnloadAll { get; set; }

    sealed record PendingLoad(AssetBundleData[] Family, AssetBundleLoadRequest[] Requests, Action<IAssetOperator?, LoadError?> OnComplete);

    /// <summary>Answers once: inside the call when everything is in memory, otherwise in a later frame or when it is cancelled.</summary>
    public int LoadAssetBundle(Item item, Action<IAssetOperator?, LoadError?> onComplete, OnDownloadProgress? onProgress)
    {
        var id = _loadRequestID = _loadRequestID == int.MaxValue - 1 ? 0 : _loadRequestID + 1;
        AssetBundleData[] family = [.. item.GetFamily().Select(AddReferenceCount)];
        if (Array.TrueForAll(family, static data => data.AssetBundle is not null))
            onComplete(CreateOperator(family), null);
        else
            _pending[id] = new(family, Array.ConvertAll(family, data => RequestOf(data, onProgress)), onComplete);
        return id;
    }

    AssetBundleData AddReferenceCount(Item item)
    {
        if (!_assetList.TryGetValue(item.name, out var data))
            _assetList[item.name] = data = new(item);
        data.ReferenceCount++;
        return data;
    }

    static AssetBundleLoadRequest RequestOf(AssetBundleData data, OnDownloadProgress? onProgress)
    {
        if (data.request is { Status: not (LoadStaus.Error or LoadStaus.Cancel) } running)
            return running;
        var request = data.request = new(data, onProgress);
        VessaManager.Internal.LoadExecutor.Request(request);
        return request;
    }

    AssetBundleOperator CreateOperator(AssetBundleData[] family) => new(family[0], () => Release(family));

    // The very bundles that the load took: the list may say otherwise by now.
    void Release(AssetBundleData[] family)
    {
        foreach (var data in family)
        {
            if (data.ReferenceCount == 0 || --data.ReferenceCount > 0 || data.IsUnloadRequested)
                continue;
            data.IsUnloadRequested = true;
            _assetBundleDeleteQueue.Enqueue(data);
        }
    }

    protected override void OnFrame()
    {
        if (_pending.Count > 0)
        {
            _ids.AddRange(_pending.Keys);
            foreach (var id in _ids)
                if (_pending.TryGetValue(id, out var load))
                    Check(id, load);
            _ids.Clear();
        }
        if (!_assetBundleDeleteQueue.TryDequeue(out var data))
            return;
        if (data.ReferenceCount > 0)
            data.IsUnloadRequested = false;
        else if (data.IsLoading)
            _assetBundleDeleteQueue.Enqueue(data);
        else
        {
            data.UnloadAssetBundle(DefaultUnloadAll);
            _assetList.Remove(data.AssetBundleName);
        }
    }

    void Check(int id, PendingLoad load)
    {
        // The bundle's own error comes before those of what it needs.
        var failed = Array.Find(load.Requests, static request => request.Status is LoadStaus.Error or LoadStaus.Cancel);
        if (failed is null && !Array.TrueForAll(load.Requests, static request => request.Status == LoadStaus.Complete))
            return;
        _pending.Remove(id);
        if (failed is null)
            load.OnComplete(CreateOperator(load.Family), null);
        else
        {
            Release(load.Family);
            var name = load.Family[0].AssetBundleName;
            var (code, message) = failed.ErrorInfo is { } error
                ? (error.Code, error.Message)
                : (LoadErrorCode.LoadUnknownReason, $"Dependency data is cancel: {name} - {failed.Name}");
            load.OnComplete(null, new Error(code, message) { Dependency = failed.Name == name ? "" : failed.Name });
        }
    }

    /// <summary>False when it has answered already.</summary>
    public bool CancelLoadingAssetBundle(int loadRequestID)
    {
        if (!_pending.Remove(loadRequestID, out var load))
            return false;
        Release(load.Family);
        load.OnComplete(null, new Error(LoadErrorCode.LoadCancel, "Cancel loading: " + load.Family[0].AssetBundleName));
        return true;
    }

    public bool SetRequestTopPriority(int loadRequestID)
    {
        if (!_pending.TryGetValue(loadRequestID, out var load))
            return false;
        foreach (var request in load.Requests)
        {
            VessaManager.Internal.LoadExecutor.SetTopPriority(request);
            VessaManager.DownloadExecutor.SetTopPriority(request.Name);
        }
        return true;
    }

    public bool UnloadAssetBundle(string name)
    {
        if (_assetList.TryGetValue(name, out var data))
        {
            Release([.. data.RawData.GetFamily().Select(item => _assetList.GetValueOrDefault(item.name)).OfType<AssetBundleData>()]);
            return true;
        }
        VessaManager.Logger.Log(LogLevel.Warning, "Vessa/Asset/AssetBundleManager", "Tried to unload not loaded AssetBundle: " + name);
        return false;
    }

    public bool IsLoaded(string abName) => _assetList.GetValueOrDefault(abName)?.AssetBundle is not null;

    protected override void OnDestroyed()
    {
        foreach (var data in _assetList.Values)
            data.UnloadAssetBundle(DefaultUnloadAll);
    }
}
