namespace Velto;

public partial class DeckContentView
{
    public IUserDeckData? GetCurrentDeckData() => _deckDelegate.GetCurrentDeckData();

    public int GetCurrentSlot() => _deckDelegate.GetCurrentSlot();

    public IUserDeckCharacterEditData? GetCurrentCharacterData() => _deckDelegate.GetCurrentCharacterData();

    public void ShowDetailPopup(IUserCharacterData? characterData) => _deckDelegate.ShowDetailPopup(characterData);

    public void ShowDetailPopup(IUserWeaponData weaponData) => _deckDelegate.ShowDetailPopup(weaponData);

    public void SetCurrentSlot(int slotIndex) => _deckDelegate.SetCurrentSlot(slotIndex);

    public void ShowRecommendPopup(int deckIndex) => _deckDelegate.ShowRecommendPopup(deckIndex);

    public List<IUserDeckData>? GetDeckDataList() => _deckDelegate.GetDeckDataList();

    public int GetCurrentDeckIndex() => _deckDelegate.GetCurrentDeckIndex();

    public void SetCurrentDeckIndex(int deckIndex) => _deckDelegate.SetCurrentDeckIndex(deckIndex);

    public void ChangeLeader(int index) => _deckDelegate.ChangeLeader(index);

    public void CopyDeck(int deckIndex) => _deckDelegate.CopyDeck(deckIndex);

    public DeckType GetDeckType() => _deckDelegate.GetDeckType();

    public void SetDeckType(DeckType deckType) => _deckDelegate.SetDeckType(deckType);

    public List<DeckEditCharacterCellData>? GetDeckCharacterEditDataList() => _deckDelegate.GetDeckCharacterEditDataList();

    public void TapCharacterListCell(DeckEditCharacterCellData characterCellData) => _deckDelegate.TapCharacterListCell(characterCellData);

    public void TapWeaponListCell(DeckEditWeaponCellData weaponCellData) => _deckDelegate.TapWeaponListCell(weaponCellData);

    public List<DeckEditActiveSkillCellData>? GetDeckSkillCellDataList(SkillType skillType) =>
        _deckDelegate.GetDeckSkillCellDataList(skillType);

    public List<DeckEditWeaponCellData>? GetDeckEditWeaponCellDataList() => _deckDelegate.GetDeckEditWeaponCellDataList();

    public List<IUserDeckActiveSkillSetData>? GetSkillSetDataList(SkillType skillType) => _deckDelegate.GetSkillSetDataList(skillType);

    public void UpdateCurrentCharacterSkill(DeckSkillChoice choice) => _deckDelegate.UpdateCurrentCharacterSkill(choice);

    public WeaponPosition GetWeaponPosition() => _deckDelegate.GetWeaponPosition();

    public void SetWeaponPosition(WeaponPosition position) => _deckDelegate.SetWeaponPosition(position);

    public void ShowSortPopup() => _deckDelegate.ShowSortPopup();

    public CharacterCommonFilter? GetCharacterListFilter() => _deckDelegate.GetCharacterListFilter();

    public WeaponFilter? GetWeaponListFilter() => _deckDelegate.GetWeaponListFilter();
}
