namespace Velto;

/// <summary>A character, weapon or item that an event shows off.</summary>
public interface IEventScheduleFeatureData
{
    IFeaturedCharacterData? FeaturedCharacter { get; }
    ISkillData? FeaturedCharacterSkill { get; }
    IFeaturedWeaponData? FeaturedWeapon { get; }
    ISkillData? FeaturedWeaponSkill { get; }
    IItemData? FeaturedItem { get; }
    IConditionSetData? DisplayCondition { get; }
    string Label { get; }
}
