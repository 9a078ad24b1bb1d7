namespace Velto;

/// <summary>The sprite of each skill category.</summary>
public sealed class SkillCategoryIconReference : DataAsset
{
    public static readonly SkillCategoryIconReference Default = new();

    public Sprite ResolveContentIcon(SkillCategory sc) =>
        Sprite.Named(
            sc switch
            {
                SkillCategory.PHYSICAL_ATTACK => "skill_physical_attack",
                SkillCategory.MAGIC_ATTACK => "skill_magic_attack",
                SkillCategory.JAMMING => "skill_jamming",
                SkillCategory.DEBUFF => "skill_debuff",
                SkillCategory.BUFF => "skill_buff",
                SkillCategory.DEFENSE => "skill_defense",
                _ => "skill_null",
            }
        );
}
