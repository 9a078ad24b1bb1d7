namespace Vessa;

/// <summary>A loaded bundle as its user holds it, until <see cref="Unload"/>. Afterwards it gives nothing.</summary>
public interface IAssetOperator
{
    string Name { get; }
    int ReferenceCount { get; }

    /// <summary>The only asset of the bundle; none when there are several.</summary>
    T? LoadAsset<T>()
        where T : Asset;
    T? LoadAsset<T>(string assetName)
        where T : Asset;
    LoadRequest<T>? LoadAssetAsync<T>()
        where T : Asset;
    LoadRequest<T>? LoadAssetAsync<T>(string assetName)
        where T : Asset;
    T[]? LoadAllAssets<T>()
        where T : Asset;
    LoadRequest<T>? LoadAllAssetsAsync<T>()
        where T : Asset;

    /// <summary>The asset and those named below it, with a slash.</summary>
    T[]? LoadAssetWithSubAssets<T>(string assetName)
        where T : Asset;
    LoadRequest<T>? LoadAssetWithSubAssetsAsync<T>(string assetName)
        where T : Asset;
    void Unload();
    bool Contains(string assetName);
    string[]? GetAllAssetNames();
    string[]? GetAllDependencies();
}
