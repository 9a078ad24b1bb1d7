namespace Velto;

/// <summary>Frees of all ailments.</summary>
public class CleanseSkill : CleanseSkillBase
{
    protected override SkillEffectCategory Cleansed => SkillEffectCategory.JAMMING;
}
