namespace Velto;

/// <summary>What kind of weapon or armour it is.</summary>
public class WeaponCategoryIcon : CommonUIBase
{
    public enum Size
    {
        SIZE_70,
        SIZE_78,
    }

    readonly WeaponCategoryIconReference _reference = WeaponCategoryIconReference.Default;

    [Scene]
    Image _image;
    Size _size;

    protected override void OnWake() => SetSize(_size);

    public void SetSize(Size size)
    {
        _size = size;
        var scale = size switch
        {
            Size.SIZE_70 => 0.7f,
            Size.SIZE_78 => 0.78f,
            _ => Object.Scale.X,
        };
        Object.Scale = new(scale, scale, 1);
    }

    public void UpdateIcon(WeaponCategory category)
    {
        _image.Sprite = _reference.ResolveWeaponCategoryIcon(category);
        _image.Enabled = _image.Sprite is not null;
        SetSize(_size);
    }
}
