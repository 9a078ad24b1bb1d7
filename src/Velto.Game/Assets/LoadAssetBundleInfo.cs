namespace Velto;

/// <summary>An asset and the file in which it lies.</summary>
public class LoadAssetBundleInfo
{
    public string assetBundleName = "";
    public string assetName = "";

    public LoadAssetBundleInfo() { }

    public LoadAssetBundleInfo(string assetBundleName, string assetName)
    {
        this.assetBundleName = assetBundleName;
        this.assetName = assetName;
    }
}
