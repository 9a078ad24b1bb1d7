namespace Velto;

/// <summary>Loads files that are of use only together, such as a model and its settings.</summary>
public static class AssetGroups
{
    /// <param name="invoker">When it is destroyed, the load is cancelled and the assets are given back.</param>
    public static async Routine<IAssetRequestGroupOp> Load(SceneObject? invoker, params string?[] assetBundleNames)
    {
        var group = VeltoAssetManager.Instance.LoadAsset(
            AssetRequestInfo.CreateAssetRequestInfos(assetBundleNames.Select(static name => name ?? "")),
            invoker
        );
        await Wait.Until(() => group.IsDone);
        return group;
    }

    extension(IAssetRequestGroupOp group)
    {
        /// <summary>Of the file at that place; null for all of them when one has failed.</summary>
        public T? Get<T>(int index)
            where T : Asset => group.AssetRequestOps[index]?.GetAsset<T>();

        /// <summary>Gives the assets back when what was made of them is destroyed; at once when nothing was.</summary>
        public void KeepFor(SceneObject? made)
        {
            if (made == null)
                group.UnloadAsset();
            else
                foreach (var request in group.AssetRequestOps)
                    request?.SetUnloadTriggerObject(made);
        }
    }
}
