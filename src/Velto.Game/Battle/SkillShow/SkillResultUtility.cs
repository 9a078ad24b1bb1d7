namespace Velto;

/// <summary>How results of skills are told apart on the screen.</summary>
public static partial class SkillResultUtility
{
    /// <summary>Names one running use of a skill. The index is the gear of a chain skill or the place of a charge skill; skills that follow by themselves have none.</summary>
    public static string GetSkillUniqueId(string skillId, int index, SkillType type) =>
        type == SkillType.PASSIVE ? $"{type}_{skillId}" : $"{type}_{index}_{skillId}";
}
