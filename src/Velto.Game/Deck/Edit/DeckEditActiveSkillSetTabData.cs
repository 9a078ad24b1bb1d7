namespace Velto;

/// <summary>The chain or charge tab of the deck editor.</summary>
public class DeckEditActiveSkillSetTabData
{
    public List<DeckEditActiveSkillCellData> ActiveSkillCellList { get; set; } = [];
    public List<IUserDeckActiveSkillSetData> CurrentCharacterActiveSkillSet { get; set; } = [];
}
