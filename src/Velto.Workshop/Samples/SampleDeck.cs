namespace Velto.Workshop;

/// <summary>Three people and an empty chair, and as much to choose from as is wanted. It can be looked at, and does nothing that would need a player.</summary>
sealed class SampleDeck(DeckType page, int characterCount = 12, int weaponCount = 60) : IDeckTopDelegate, IDeckEditDelegate
{
    const int Seated = 3,
        People = 12;

    readonly UserDeckData _deck = new()
    {
        LeaderCharacterId = Examples.CharacterOf(0).CharacterId,
        CharacterList = [.. Enumerable.Range(0, Seated).Select(Member), new UserDeckCharacterData()],
    };
    readonly List<DeckEditCharacterCellData> _characters = [.. Enumerable.Range(0, characterCount).Select(CharacterCell)];
    readonly List<DeckEditWeaponCellData> _weapons = [.. Examples.Weapons(weaponCount).Select(WeaponCell)];
    readonly CharacterCommonFilter _characterFilter = new();
    readonly WeaponFilter _weaponFilter = new();
    WeaponPosition _position = WeaponPosition.ATTACK;
    int _slot;

    static UserDeckCharacterData Member(int number) => new(Examples.CharacterOf(number)) { SkeletonType = "human" };

    static DeckEditCharacterCellData CharacterCell(int number) =>
        new()
        {
            Character = Examples.CharacterOf(number % People),
            IsInstalled = number < Seated,
            IsEditingCharacter = number == 0,
        };

    // All in one list, which is the longest that there can be.
    static DeckEditWeaponCellData WeaponCell(UserWeaponData weapon, int number)
    {
        weapon.Position = WeaponPosition.ATTACK;
        return new() { Weapon = weapon, IsInstalled = number == 0 };
    }

    public List<IUserDeckData> GetDeckDataList() => [_deck];

    public IUserDeckData GetCurrentDeckData() => _deck;

    public IUserDeckCharacterEditData GetCurrentCharacterData() => new UserDeckCharacterData(_deck.CharacterList[_slot]);

    public int GetCurrentDeckIndex() => 0;

    public int GetCurrentSlot() => _slot;

    public void SetCurrentSlot(int slotIndex) => _slot = slotIndex;

    public DeckType GetDeckType() => page;

    public void SetDeckType(DeckType deckType) => page = deckType;

    public WeaponPosition GetWeaponPosition() => _position;

    public void SetWeaponPosition(WeaponPosition position) => _position = position;

    public List<DeckEditCharacterCellData> GetDeckCharacterEditDataList() => _characters;

    public List<DeckEditWeaponCellData> GetDeckEditWeaponCellDataList() => _weapons;

    public List<DeckEditActiveSkillCellData> GetDeckSkillCellDataList(SkillType skillType) =>
        (skillType == SkillType.CHAIN ? Examples.Chains : Examples.Charges).ConvertAll(skill => new DeckEditActiveSkillCellData
        {
            UserWeapon = _weapons[0].Weapon,
            Skill = skill,
        });

    public List<IUserDeckActiveSkillSetData> GetSkillSetDataList(SkillType skillType) => [];

    public CharacterCommonFilter GetCharacterListFilter() => _characterFilter;

    public WeaponFilter GetWeaponListFilter() => _weaponFilter;

    // ---- what would need a player

    public void SetCurrentDeckIndex(int deckIndex) { }

    public void ChangeLeader(int index) { }

    public void CopyDeck(int deckIndex) { }

    public void OnSlideContent(DeckType nextDeckType, bool leftMove, Action? afterAction) { }

    public void ShowDetailPopup(IUserCharacterData? characterData) { }

    public void ShowDetailPopup(IUserWeaponData weaponData) { }

    public void ShowRecommendPopup(int deckIndex) { }

    public void ShowSortPopup() { }

    public void TapCharacterListCell(DeckEditCharacterCellData characterCellData) { }

    public void TapWeaponListCell(DeckEditWeaponCellData weaponCellData) { }

    public void UpdateCurrentCharacterSkill(DeckSkillChoice choice) { }
}
