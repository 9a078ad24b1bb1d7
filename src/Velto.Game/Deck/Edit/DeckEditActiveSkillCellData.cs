namespace Velto;

/// <summary>A skill that the edited character's weapons offer.</summary>
public class DeckEditActiveSkillCellData : UserDeckCharacterActiveSkillSetData
{
    public bool IsInstalled { get; set; }
    public int InstalledIndex { get; set; }
}
