namespace Velto;

/// <summary>How results of skills are told apart on the screen.</summary>
public static partial class SkillResultUtility
{
    /// <summary>Names one running use of a skill. The index is the gear of a chain skill or the place of a charge skill; skills that follow by themselves have none.</summary>
    public static string GetSkillUniqueId(string skillId, int index, SkillType type) =>
        type == SkillType.PASSIVE ? $"{type}_{skillId}" : $"{type}_{index}_{skillId}";

    public static SkillUserData ResolveSkillUserTarget(InGameCharacter? target, InGameCharacter? executor) =>
        new() { target = SideOf(target), executor = SideOf(executor) };

    static SkillUserType SideOf(InGameCharacter? character) =>
        character?.BelongUser switch
        {
            null => SkillUserType.NONE,
            { IsMyUser: true } => SkillUserType.MY_USER,
            { IsPlayerUser: true } => SkillUserType.HELPER,
            _ => SkillUserType.ENEMY,
        };
}
