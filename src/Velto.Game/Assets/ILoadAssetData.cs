namespace Velto;

/// <summary>What a request has brought, until it is given back.</summary>
public interface ILoadAssetData
{
    string AssetBundleName { get; }

    /// <summary>None when all that is in the file was asked for.</summary>
    string? AssetName { get; }

    /// <summary>How many hold the file.</summary>
    int RefCount { get; }
    Asset? Asset { get; }
    Asset?[] AllAssets { get; }
    void Unload();
}
