namespace Velto;

/// <summary>Attribute and rarity of a weapon, side by side.</summary>
public class WeaponAttributes : Component
{
    [Scene]
    AttributeIcon _attributeIcon;

    [Scene]
    RarityIcon _rarityIcon;

    public void UpdateData(IUserWeaponData? data)
    {
        _attributeIcon.Object.Active = _rarityIcon.Object.Active = data is not null;
        if (data is null)
            return;
        _attributeIcon.UpdateIcon(data.Attribute);
        _rarityIcon.UpdateIcon(data.Rarity);
    }
}
