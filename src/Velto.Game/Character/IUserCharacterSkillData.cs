namespace Velto;

/// <summary>A skill that a character has learned.</summary>
public interface IUserCharacterSkillData : ISkillData
{
    long CreateTime { get; }
    long UpdateTime { get; }
}
