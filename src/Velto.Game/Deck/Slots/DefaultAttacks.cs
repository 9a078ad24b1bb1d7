namespace Velto;

/// <summary>The two plain attacks that fill a chain where the player has set nothing.</summary>
static class DefaultAttacks
{
    public static bool Contains(string? skillId) => IsMagic(skillId) || skillId == VeltoCommonSetting.skill.DEFAULT_PHYSICAL_SKILL_ID;

    public static bool IsMagic(string? skillId) => skillId == VeltoCommonSetting.skill.DEFAULT_MAGIC_SKILL_ID;
}
