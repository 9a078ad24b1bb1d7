namespace Velto;

/// <summary>A character or weapon that a draw offer promises.</summary>
public interface IGachaSetFeatureData
{
    IFeaturedCharacterData? FeaturedCharacter { get; }
    ISkillData FeaturedCharacterSkill { get; }
    IFeaturedWeaponData? FeaturedWeapon { get; }
    ISkillData FeaturedWeaponSkill { get; }
    bool IsVisible { get; }
}
