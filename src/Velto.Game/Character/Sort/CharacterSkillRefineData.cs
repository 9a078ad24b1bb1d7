namespace Velto;

/// <summary>A tap on a specialty in the sort popup.</summary>
public class CharacterSkillRefineData
{
    public SkillCategory Skill { get; set; }
    public bool IsSelected { get; set; }
}
