namespace Velto;

/// <inheritdoc cref="IGachaSetFeatureData"/>
public class GachaSetFeatureData : IGachaSetFeatureData
{
    public IFeaturedCharacterData? FeaturedCharacter { get; set; }
    public ISkillData FeaturedCharacterSkill { get; set; } = null!;
    public IFeaturedWeaponData? FeaturedWeapon { get; set; }
    public ISkillData FeaturedWeaponSkill { get; set; } = null!;
    public bool IsVisible { get; set; }

    public GachaSetFeatureData() { }

    public GachaSetFeatureData(IGachaSetFeatureData? source)
    {
        if (source is null)
            return;
        FeaturedCharacter = new FeaturedCharacterData(source.FeaturedCharacter!);
        FeaturedCharacterSkill = new SkillData(source.FeaturedCharacterSkill);
        FeaturedWeapon = new FeaturedWeaponData(source.FeaturedWeapon!);
        FeaturedWeaponSkill = new SkillData(source.FeaturedWeaponSkill);
        IsVisible = source.IsVisible;
    }
}
