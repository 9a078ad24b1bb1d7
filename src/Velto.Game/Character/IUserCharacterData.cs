namespace Velto;

/// <summary>A character that the player owns.</summary>
public interface IUserCharacterData : ICharacterData
{
    IParameterData Param { get; }
    int MaxLevel { get; }
    int Exp { get; }
    int MaxExp { get; }
    int TotalExp { get; }
    int LimitBreak { get; }
    int Level { get; }
    int TotalPower { get; }
    long CreateTime { get; }
    IUserCharacterSkillData? SpecialAttack { get; }
    IUserCharacterSkillData? PassiveSkill { get; }
    bool IsExpBoostCharacter { get; }
}
