namespace Velto;

/// <summary>One file of a group to load, whole or a single asset of it.</summary>
public class AssetRequestInfo
{
    public string assetBundleName = "";
    public string? assetName;
    public bool loadAllAssets;

    public static AssetRequestInfo[] CreateAssetRequestInfos(IEnumerable<string> assetBundleNames) =>
        [.. assetBundleNames.Select(name => new AssetRequestInfo { assetBundleName = name })];
}
