namespace Velto;

/// <summary>A small picture chosen by a value: attribute, rarity, use.</summary>
public abstract class VeltoIconBase : CommonUIBase
{
    protected readonly IconReference _iconReference = IconReference.Default;

    [Scene]
    protected Image _iconImage;

    public Image IconImage => _iconImage;

    protected void Show(Sprite sprite)
    {
        _iconImage.Sprite = sprite;
        _iconImage.UseNativeSize();
    }

    protected void SetScale(float scale)
    {
        _iconImage.UseNativeSize();
        Object.Scale = new(scale, scale, 1);
    }
}
