namespace Vessa.Asset;

/// <summary>A loaded bundle as its user holds it, until <see cref="Unload"/>. Afterwards it gives nothing.</summary>
public interface IAssetOperator
{
    string Name { get; }
    int ReferenceCount { get; }

    /// <summary>The only asset of the bundle; none when there are several.</summary>
    T? LoadAsset<T>() where T : Velto.Asset;
    T? LoadAsset<T>(string assetName) where T : Velto.Asset;
    LoadRequest<T>? LoadAssetAsync<T>() where T : Velto.Asset;
    LoadRequest<T>? LoadAssetAsync<T>(string assetName) where T : Velto.Asset;
    T[]? LoadAllAssets<T>() where T : Velto.Asset;
    LoadRequest<T>? LoadAllAssetsAsync<T>() where T : Velto.Asset;

    /// <summary>The asset and those named below it, with a slash.</summary>
    T[]? LoadAssetWithSubAssets<T>(string assetName) where T : Velto.Asset;
    LoadRequest<T>? LoadAssetWithSubAssetsAsync<T>(string assetName) where T : Velto.Asset;
    void Unload();
    bool Contains(string assetName);
    string[]? GetAllAssetNames();
    string[]? GetAllDependencies();
}
