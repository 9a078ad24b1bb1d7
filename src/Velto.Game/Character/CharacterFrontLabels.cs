namespace Velto;

/// <summary>Base of what is written around a character who stands beside its values: name, attribute, rarity and speciality.</summary>
public abstract class CharacterFrontLabels : ConstructableBehaviour
{
    [Scene]
    SceneObject _attrIconAnchor,
        _rarityIconAnchor,
        _specialityIconAnchor;

    [Scene]
    Label _name;

    AttributeIcon _attrIcon = null!;
    RarityIcon _rarityIcon = null!;
    SpecialityIcon _specialityIcon = null!;

    protected override bool OnConstruct()
    {
        var factory = CommonUIFactory.Instance;
        _attrIcon = factory.CreateAttributeIcon(Attribute.ALL, AttributeIcon.Size.SCALE_50, _attrIconAnchor);
        _rarityIcon = factory.CreateRarityIcon(Rarity.ALL, RarityIcon.Size.SCALE_68, _rarityIconAnchor);
        _specialityIcon = factory.CreateSpecialityIcon(SkillCategory.NONE, _specialityIconAnchor);
        return true;
    }

    /// <summary>None hides them.</summary>
    protected void ShowLabels(ICharacterData? character)
    {
        _name.Text = character?.Name ?? "";
        _attrIconAnchor.Active = _rarityIconAnchor.Active = _specialityIconAnchor.Active = character is not null;
        if (character is null)
            return;
        _attrIcon.UpdateIcon(character.Attribute);
        _rarityIcon.UpdateIcon(character.Rarity);
        _specialityIcon.UpdateIcon(character.SpecialtySkill);
    }
}
