/*
 * Loads files strictly in turn: Load starts a request, waits for it and goes on until the list
 * ends, a file fails or the group is cancelled. The places in AssetRequestOps are filled as their
 * turn comes, so after an early end the later ones stay null. A group that failed or was cancelled
 * gives back what it had loaded.
 */
using Vessa;

namespace Velto;

/// <summary>Several files on their way, one after the other.</summary>
sealed class AssetRequestGroupOp(AssetRequestInfo[] assetRequestInfos) : IAssetRequestGroupOp
{
    public IAssetRequestOp?[] AssetRequestOps { get; } = new IAssetRequestOp?[assetRequestInfos.Length];
    public bool IsDone { get; private set; }
    public bool IsCanceled { get; private set; }
    public string? Error { get; private set; }
    public Action<float, string>? onProgress { get; set; }

    public async Routine Load(VeltoAssetManager manager, SceneObject? triggerObject)
    {
        // Noted before the first wait, since a destroyed trigger later equals null just like one
        // that was never given.
        var hasTrigger = triggerObject != null;
        for (var i = 0; i < assetRequestInfos.Length && !IsCanceled && Error is null; i++)
        {
            var info = assetRequestInfos[i];
            var request = AssetRequestOps[i] = manager.LoadAsset(
                info.assetBundleName,
                info.loadAllAssets ? null : info.assetName,
                triggerObject
            );
            await Wait.Until(() => request.IsDone);
            IsCanceled |= request.IsCanceled || hasTrigger && triggerObject == null;
            Error = request.Error;
            if (!IsCanceled && Error is null)
                onProgress?.Invoke((i + 1f) / assetRequestInfos.Length, info.assetBundleName);
        }
        // Must precede UnloadAsset: its Cancel then returns at once and doesn't mark a failed
        // group as cancelled.
        IsDone = true;
        if (IsCanceled || Error is not null)
            UnloadAsset();
    }

    public void Cancel()
    {
        if (IsDone)
            return;
        IsCanceled = true;
        foreach (var request in AssetRequestOps)
            request?.Cancel();
    }

    public void UnloadAsset()
    {
        // Between two files no request runs that could end the group, and nobody would give back the rest.
        Cancel();
        foreach (var request in AssetRequestOps)
            request?.UnloadAsset();
    }
}
