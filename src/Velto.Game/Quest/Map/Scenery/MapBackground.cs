namespace Velto;

/// <summary>The isles of a world.</summary>
public class MapBackground : MapBackgroundBase<VeltoRawImage>
{
    [Scene]
    VeltoRawImage _image1,
        _image2;

    public void Setup() => Setup(_image1, _image2);

    public void Preload(string assetId, Action<string, bool>? complete) =>
        _nextImage.UpdateImage(ABInfoResolver.GetMapBackgroundInfo(assetId), complete);
}
