namespace Velto;

/// <inheritdoc cref="ICharacterSkillAcquirementData"/>
public class CharacterSkillAcquirementData : ICharacterSkillAcquirementData
{
    public IUserCharacterSkillData? Skill { get; set; }
    public IConditionSetData? ConditionSet { get; set; }

    public CharacterSkillAcquirementData() { }

    public CharacterSkillAcquirementData(ICharacterSkillAcquirementData? source)
    {
        if (source is null)
            return;
        Skill = source.Skill;
        ConditionSet = source.ConditionSet;
    }
}
