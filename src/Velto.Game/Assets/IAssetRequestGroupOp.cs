namespace Velto;

/// <summary>Several assets on their way together; one failure gives all back.</summary>
public interface IAssetRequestGroupOp
{
    bool IsDone { get; }
    string? Error { get; }
    bool IsCanceled { get; }

    /// <summary>Part done from 0 to 1, and the file that is done.</summary>
    Action<float, string>? onProgress { get; set; }
    IAssetRequestOp?[] AssetRequestOps { get; }
    void Cancel();
    void UnloadAsset();
}
