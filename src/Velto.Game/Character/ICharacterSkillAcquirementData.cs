namespace Velto;

/// <summary>A skill that a character can learn, and when.</summary>
public interface ICharacterSkillAcquirementData
{
    IUserCharacterSkillData? Skill { get; }
    IConditionSetData? ConditionSet { get; }
}
