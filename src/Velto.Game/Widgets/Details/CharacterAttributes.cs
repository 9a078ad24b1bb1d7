namespace Velto;

/// <summary>Attribute, rarity and speciality of a character, side by side.</summary>
public class CharacterAttributes : Component
{
    [Scene(Optional = true)]
    AttributeIcon? _attributeIcon;

    [Scene(Optional = true)]
    SpecialityIconLabel? _specialityIcon;

    [Scene(Optional = true)]
    RarityIcon? _rarityIcon;

    public void UpdateData(IUserCharacterData? data)
    {
        _attributeIcon.Live?.Object.Active = data is not null;
        _specialityIcon.Live?.Object.Active = data is not null;
        _rarityIcon.Live?.Object.Active = data is not null;
        if (data is null)
            return;
        _attributeIcon.Live?.UpdateIcon(data.Attribute);
        _specialityIcon.Live?.UpdateIcon(data.SpecialtySkill);
        _rarityIcon.Live?.UpdateIcon(data.Rarity);
    }
}
