namespace Velto;

/// <summary>What the lists of weapons ask of their page. A flick on a list counts as a tap on the next slot.</summary>
public interface IDeckEditWeaponContainerDelegate : IDeckSlotDelegate
{
    WeaponPosition GetWeaponPosition();
    void SetWeaponPosition(WeaponPosition position);
    List<DeckEditWeaponCellData>? GetDeckEditWeaponCellDataList();
    WeaponFilter? GetWeaponListFilter();
    IUserDeckCharacterEditData? GetCurrentCharacterData();
    void ShowDetailPopup(IUserWeaponData weaponData);
    void TapWeaponListCell(DeckEditWeaponCellData weaponCellData);
}
