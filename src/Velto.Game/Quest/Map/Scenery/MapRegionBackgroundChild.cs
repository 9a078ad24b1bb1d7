namespace Velto;

/// <summary>One picture of a region's land, and copies far off that fill the view while the camera is high.</summary>
public class MapRegionBackgroundChild : Component
{
    [Scene]
    VeltoRawImage _mainImage;

    [Scene]
    VeltoRawImage[] _dummyImages;

    bool _visibleDummy;

    public bool VisibleDummy
    {
        get => _visibleDummy;
        set
        {
            _visibleDummy = value;
            foreach (var image in _dummyImages)
                image.SetActive(value);
        }
    }

    public void UpdateImage(LoadAssetBundleInfo info, Action<string, bool>? complete) =>
        _mainImage.UpdateImage(
            info,
            (bundle, success) =>
            {
                if (success)
                    Array.ForEach(_dummyImages, image => image.UpdateImage(info, null));
                complete?.Invoke(bundle, success);
            }
        );
}
