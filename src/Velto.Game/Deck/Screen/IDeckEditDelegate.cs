namespace Velto;

/// <summary>What the pages that change characters, weapons and skills ask of their owner.</summary>
public interface IDeckEditDelegate : IDeckCommonDelegate
{
    DeckType GetDeckType();
    void SetDeckType(DeckType deckType);
    List<DeckEditCharacterCellData>? GetDeckCharacterEditDataList();
    void TapCharacterListCell(DeckEditCharacterCellData characterCellData);
    void TapWeaponListCell(DeckEditWeaponCellData weaponCellData);
    List<DeckEditActiveSkillCellData>? GetDeckSkillCellDataList(SkillType skillType);
    List<DeckEditWeaponCellData>? GetDeckEditWeaponCellDataList();
    List<IUserDeckActiveSkillSetData>? GetSkillSetDataList(SkillType skillType);
    void UpdateCurrentCharacterSkill(DeckSkillChoice choice);
    WeaponPosition GetWeaponPosition();
    void SetWeaponPosition(WeaponPosition position);
    void ShowSortPopup();
    CharacterCommonFilter? GetCharacterListFilter();
    WeaponFilter? GetWeaponListFilter();
}
