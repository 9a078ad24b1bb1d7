namespace Velto;

/// <inheritdoc cref="IEventScheduleFeatureData"/>
public class EventScheduleFeatureData : IEventScheduleFeatureData
{
    public IFeaturedCharacterData? FeaturedCharacter { get; set; }
    public ISkillData? FeaturedCharacterSkill { get; set; }
    public IFeaturedWeaponData? FeaturedWeapon { get; set; }
    public ISkillData? FeaturedWeaponSkill { get; set; }
    public IItemData? FeaturedItem { get; set; }
    public IConditionSetData? DisplayCondition { get; set; }
    public string Label { get; set; } = "";

    public EventScheduleFeatureData() { }

    public EventScheduleFeatureData(IEventScheduleFeatureData? source)
    {
        if (source is null)
            return;
        FeaturedCharacter = new FeaturedCharacterData(source.FeaturedCharacter!);
        FeaturedCharacterSkill = new SkillData(source.FeaturedCharacterSkill);
        FeaturedWeapon = new FeaturedWeaponData(source.FeaturedWeapon!);
        FeaturedWeaponSkill = new SkillData(source.FeaturedWeaponSkill);
        FeaturedItem = new ItemData(source.FeaturedItem);
        DisplayCondition = source.DisplayCondition;
        Label = source.Label;
    }
}
