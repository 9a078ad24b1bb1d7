namespace Velto;

/// <summary>A motion to load and the clip that it replaces.</summary>
[Spare]
public class LoadAnimationClipInfo
{
    public LoadAssetBundleInfo loadAssetBundleInfo = null!;
    public string baseClipName = "";
}
