namespace Velto;

/// <summary>Assets on their way from the asset delivery. Wait for <see cref="IsDone"/> with <c>await Wait.Until(() => op.IsDone)</c>.</summary>
public interface IAssetRequestOp
{
    /// <summary>File, bytes received, bytes in all.</summary>
    event Action<string, ulong, ulong>? OnProgress;
    string AssetBundleName { get; }
    string? AssetName { get; }
    bool IsDone { get; }
    bool IsCanceled { get; }

    /// <summary>Null when it went well.</summary>
    string? Error { get; }
    int RetryCount { get; }

    T? GetAsset<T>()
        where T : Asset;
    T? GetAsset<T>(int index)
        where T : Asset;
    Asset?[]? GetAllAssets();
    void Retry();
    void Cancel();

    /// <summary>Gives the assets back; they leave the memory when nobody else holds them.</summary>
    void UnloadAsset();

    /// <summary>Gives the assets back when that object is destroyed, and no longer with the one that was named before: what is built may outlive the place where it was built.</summary>
    void SetUnloadTriggerObject(SceneObject? triggerObject);
}
