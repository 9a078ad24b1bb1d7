namespace Velto;

/// <summary>Two pictures of land: one is shown while the next loads into the other.</summary>
public abstract class MapBackgroundBase<T> : Component
    where T : Component
{
    protected T _currentImage = null!,
        _nextImage = null!;

    protected void Setup(T first, T second)
    {
        _currentImage = first;
        _nextImage = second;
        foreach (var picture in Object.AllBelow<VeltoRawImage>(inactive: true))
            picture.Thumbnail.Object.GetOrAdd<ChangeColorInTimeChild>();
        first.SetActive(false);
        second.SetActive(false);
    }

    public void Swap()
    {
        _currentImage.SetActive(false);
        _nextImage.SetActive(true);
        (_currentImage, _nextImage) = (_nextImage, _currentImage);
    }
}
