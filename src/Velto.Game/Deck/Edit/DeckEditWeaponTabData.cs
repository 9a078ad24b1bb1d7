namespace Velto;

/// <summary>The weapon tab of the deck editor.</summary>
[Spare]
public class DeckEditWeaponTabData
{
    public List<DeckEditWeaponCellData> WeaponCellList { get; set; } = [];
    public IUserDeckCharacterWeaponData? CurrentCharacterWeapon { get; set; }
}
