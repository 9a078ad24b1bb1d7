namespace Velto;

/// <summary>The picture of a stamp in battle.</summary>
public class InGameStampRawImage : CommonUIBase
{
    [Scene]
    Image _thumbnail;

    public void UpdateImage(ImageLoaderInfo info)
    {
        _thumbnail.Look = info.AlphaImage.Live is { } mask ? Look.Masked(mask) : Look.Plain;
        _thumbnail.Sprite = info.MainImage;
    }

    public void SetColor(Color color) => _thumbnail.Color = color;
}
