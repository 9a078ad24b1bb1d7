namespace Velto;

/// <summary>What the player received for finishing a story.</summary>
public class ADVResult
{
    public List<IReward>? Rewards { get; set; }
    public ADVCharacterSkillResult? CharacterSkill { get; set; }
    public bool IsFirstClear { get; set; }
}
