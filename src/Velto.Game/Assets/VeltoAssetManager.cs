namespace Velto;

/// <summary>The game's one door to the asset delivery: updates the list, downloads ahead, loads and gives back assets.</summary>
public partial class VeltoAssetManager : Singleton<VeltoAssetManager>
{
    public IAssetRequestOp LoadAsset(string assetBundleName, string? assetName, SceneObject? unloadTriggerObject) => throw new NotImplementedException();
    public IAssetRequestOp LoadAllAssets(string assetBundleName, SceneObject? unloadTriggerObject) => LoadAsset(assetBundleName, null, unloadTriggerObject);
    public IAssetRequestGroupOp LoadAsset(AssetRequestInfo[] assetRequestInfos, SceneObject? unloadTriggerObject) => throw new NotImplementedException();
}
