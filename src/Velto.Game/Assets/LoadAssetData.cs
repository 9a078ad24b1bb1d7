using Vessa;

namespace Velto;

/// <summary>Holds a loaded file, and with it all that the file needs.</summary>
sealed class LoadAssetData(IAssetOperator assetOp, string? assetName, Asset?[] allAssets) : ILoadAssetData
{
    public string AssetBundleName => assetOp.Name;
    public string? AssetName => assetName;
    public int RefCount => assetOp.ReferenceCount;
    public Asset? Asset => allAssets is [var first, ..] ? first : null;
    public Asset?[] AllAssets => allAssets;

    public void Unload() => assetOp.Unload();
}
