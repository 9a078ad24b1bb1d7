namespace Vessa;

/// <summary>One user's hold on a loaded bundle and all it needs.</summary>
sealed class AssetBundleOperator(AssetBundleData assetBundleData, Action unload) : IAssetOperator
{
    const string Tag = "Vessa/Asset/AssetBundleOperator";
    bool _isUnloaded;

    public string Name => assetBundleData.AssetBundleName;
    public int ReferenceCount => assetBundleData.ReferenceCount;

    Bundle? Bundle => IsAlreadyUnload() ? null : assetBundleData.AssetBundle;

    public bool IsAlreadyUnload()
    {
        if (_isUnloaded)
            Warn($" Don't re-use IAssetOperator after unloaded! (AssetBundle name={Name})");
        return _isUnloaded;
    }

    public T? LoadAsset<T>()
        where T : Asset => Main<T>("LoadAsset<T>()");

    public LoadRequest<T>? LoadAssetAsync<T>()
        where T : Asset => Main<T>("LoadAssetAsync<T>()") is { } asset ? new([asset]) : null;

    T? Main<T>(string call)
        where T : Asset
    {
        if (Bundle is not { } bundle)
            return null;
        if (bundle.All.Count == 1)
            return bundle.All[0] as T;
        Warn(call + " return null - multiple assets!");
        return null;
    }

    public T? LoadAsset<T>(string assetName)
        where T : Asset => Bundle?.Get<T>(assetName);

    public LoadRequest<T>? LoadAssetAsync<T>(string assetName)
        where T : Asset => Bundle is { } bundle ? new([bundle.Get<T>(assetName)]) : null;

    public T[]? LoadAllAssets<T>()
        where T : Asset => Bundle?.All.OfType<T>().ToArray();

    public LoadRequest<T>? LoadAllAssetsAsync<T>()
        where T : Asset => LoadAllAssets<T>() is { } assets ? new(assets) : null;

    public T[]? LoadAssetWithSubAssets<T>(string assetName)
        where T : Asset =>
        LoadAllAssets<T>()
            ?.Where(asset => asset.Name == assetName || asset.Name.StartsWith(assetName + "/", StringComparison.Ordinal))
            .ToArray();

    public LoadRequest<T>? LoadAssetWithSubAssetsAsync<T>(string assetName)
        where T : Asset => LoadAssetWithSubAssets<T>(assetName) is { } assets ? new(assets) : null;

    public void Unload()
    {
        if (IsAlreadyUnload())
            return;
        _isUnloaded = true;
        unload();
    }

    public bool Contains(string assetName) => GetAllAssetNames()?.Contains(assetName) ?? false;

    public string[]? GetAllAssetNames() => Bundle?.All.Select(static asset => asset.Name).ToArray();

    public string[]? GetAllDependencies() => IsAlreadyUnload() ? null : assetBundleData.RawData.AllDependentNames;

    static void Warn(string text) => VessaManager.Logger.Log(LogLevel.Warning, Tag, text);
}
