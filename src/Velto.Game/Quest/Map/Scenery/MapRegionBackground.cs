namespace Velto;

/// <summary>The land of a region.</summary>
public class MapRegionBackground : MapBackgroundBase<MapRegionBackgroundChild>
{
    [Scene]
    MapRegionBackgroundChild _image1,
        _image2;

    public bool VisibleDummy
    {
        get => _currentImage.VisibleDummy;
        set => _image1.VisibleDummy = _image2.VisibleDummy = value;
    }

    public void Setup() => Setup(_image1, _image2);

    public void Preload(string assetId, Action<string, bool>? complete)
    {
        VisibleDummy = true;
        _nextImage.UpdateImage(ABInfoResolver.GetMapBackgroundInfo(assetId), complete);
        VisibleDummy = false;
    }
}
