namespace Velto;

/// <summary>What a special skill has done, for those who show it.</summary>
public interface ISpecialSkillCommandResult
{
    ISkillResult[] SkillResults { get; }

    /// <summary>Those who strike with him.</summary>
    string[] crossWaitCharaIds { get; }
    bool IsContainsMyCharacter { get; }
}
