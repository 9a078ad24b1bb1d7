namespace Velto;

/// <summary>Shows one of six pictures by the skill category.</summary>
[Spare]
public class SkillCategorllySpriteSetter : Component
{
    [Scene]
    Image _image;
    readonly Sprite _physicalAttackSprite = Sprite.Named("skill_physical_attack");

    public void UpdateCategory(SkillCategory category)
    {
        var known = category is >= SkillCategory.PHYSICAL_ATTACK and <= SkillCategory.DEFENSE;
        if (!known)
            Log.Error("category is none");
        _image.Sprite = known ? SkillCategoryIconReference.Default.ResolveContentIcon(category) : _physicalAttackSprite;
    }
}
