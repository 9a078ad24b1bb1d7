namespace Velto;

/// <summary>The grey shape of the character who comes in first on a day, behind him.</summary>
public class HomeCharacterGrayBg : Component
{
    static readonly Color GRAY = Color.Parse("#7C8CA6");

    [Scene]
    Image _image;

    /// <param name="srcRawImage">Shows its picture already.</param>
    public void Setup(VeltoRawImage srcRawImage)
    {
        _image.Sprite = srcRawImage.Thumbnail.Sprite;
        _image.Color = GRAY;
        var mask = srcRawImage.SpriteMaskMat;
        _image.Look = mask == Look.Plain ? Look.Duotone(GRAY) : mask;
    }
}
