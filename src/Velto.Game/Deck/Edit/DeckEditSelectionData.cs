namespace Velto;

/// <summary>All tabs of the deck editor.</summary>
[Spare]
public class DeckEditSelectionData
{
    public DeckEditCharacterTabData CharacterEdit { get; set; } = null!;
    public DeckEditWeaponTabData WeaponEdit { get; set; } = null!;
    public DeckEditActiveSkillSetTabData? ChainSetEdit { get; set; }
    public DeckEditActiveSkillSetTabData? ChargeSetEdit { get; set; }
}
