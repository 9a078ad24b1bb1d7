namespace Vessa;

/// <summary>One bundle that somebody needs or needed lately.</summary>
sealed class AssetBundleData(Item rawData)
{
    public Item RawData => rawData;
    public string AssetBundleName => rawData.name;
    public AssetBundleLoadRequest? request;
    public Bundle? AssetBundle;

    /// <summary>Loads that need it, itself or as a dependency.</summary>
    public int ReferenceCount;

    public bool IsUnloadRequested;
    public bool IsLoading => request?.Status is LoadStaus.NotStart or LoadStaus.Loading;

    public void UnloadAssetBundle(bool unloadAllLoadedObjects)
    {
        if (AssetBundle is not { } bundle)
            return;
        VessaManager.Internal.Caching.UnlockAssetBundle(rawData);
        if (unloadAllLoadedObjects)
            bundle.DestroyAssets();
        AssetBundle = null;
    }
}
