using Vessa;

namespace Velto;

/// <summary>Asks the delivery for every file that the game's data name, and tells which are unknown to it.</summary>
/// <remarks>Where the names come from: CommonDebugManager.Names.cs.</remarks>
public partial class CommonDebugManager : Component
{
    public readonly HashSet<string?> assetList = [];

    /// <summary>Nobody has ever been registered here: whoever wants a check makes one.</summary>
    public static CommonDebugManager? Instance => null;
    public static bool HasInstance => Instance != null;

    protected override void OnWake()
    {
        if (!DebugTools.IsOn)
            Object.Destroy();
    }

    public void CheckMasterAssets() => Run(Check());

    async Routine Check()
    {
        assetList.Clear();
        await GetMasterAssetList();
        assetList.Remove(null);
        var errors = new List<string>();
        foreach (var name in assetList.OfType<string>())
            PreDownload(
                name,
                error =>
                {
                    if (error is null)
                        return;
                    Log.Error("PreDownload DownloadError Code: " + error.Code);
                    errors.Add(name);
                },
                null
            );
        Log.Error("存在しないアセットバンドルはこちら");
        foreach (var name in errors)
            Log.Error(name);
    }

    public void PreDownload(string assetBundleName, Action<DownloadError?>? onComplete, OnDownloadProgress? onDownloadProgress) =>
        VeltoAssetManager.Instance.PreDownload(
            assetBundleName,
            error =>
            {
                if (error is not null)
                    Log.Error("PreDownload DownloadError Code: " + error.Code + " / " + assetBundleName);
                onComplete?.Invoke(error);
            },
            onDownloadProgress
        );
}
