namespace Velto;

/// <summary>A skill that a character learned through a story.</summary>
public class ADVCharacterSkillResult
{
    public ICharacterData? Character { get; set; }
    public IUserCharacterSkillData? Skill { get; set; }
}
