namespace Velto;

/// <summary>One picture of the asset delivery, on its way or loaded, for all widgets that show it.</summary>
sealed class SharedPicture(IAssetRequestOp request)
{
    public IAssetRequestOp Request => request;
    public string Name => request.AssetBundleName;
    public int Holders { get; set; }

    /// <summary>None while it is on its way, and when it could not be had.</summary>
    public ImageLoaderInfo? Loaded =>
        field ??= request.GetAsset<Texture>(0) is not { } main
            ? null
            : new(main, request.GetAsset<Texture>(1) is { } mask && mask.Name.EndsWith("_alpha", StringComparison.Ordinal) ? mask : null);
}
