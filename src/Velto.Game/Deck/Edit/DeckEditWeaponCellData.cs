namespace Velto;

/// <summary>A weapon in the deck editor, and who holds it.</summary>
public class DeckEditWeaponCellData
{
    public IUserWeaponData Weapon { get; set; } = null!;
    public IUserDeckCharacterData? InstallCharacter { get; set; }
    public bool IsInstalled { get; set; }
}
