namespace Velto;

/// <summary>Frees of all that weakens.</summary>
public class DebuffCleanseSkill : CleanseSkillBase
{
    protected override SkillEffectCategory Cleansed => SkillEffectCategory.DEBUFF;
}
