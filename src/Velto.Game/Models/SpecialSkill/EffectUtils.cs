namespace Velto;

/// <summary>The stagings of special skills that are packaged with the game.</summary>
public static class EffectUtils
{
    public static SpecialSkillSetting? LoadFallbackBossSpsg() =>
        Packaged.Load<SpecialSkillSetting>("SpecialSkill/spsg_boss999_sp_attack_1");

    public static SpecialSkillSetting? LoadLocalSwordSpsg(string skeletonType) =>
        Packaged.Load<SpecialSkillSetting>($"SpecialSkill/spsg_{skeletonType}_sword_sp_attack_r");
}
