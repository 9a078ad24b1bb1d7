using static Velto.GameState;

namespace Velto;

public partial class DeckEditWork
{
    public DeckEditSelectionData GetDeckCharacterEditData(IUserDeckCharacterData deckCahracter) =>
        new()
        {
            CharacterEdit = GetCharacterEditTabData(deckCahracter, CurrentDeck),
            WeaponEdit = GetWeaponEditTabData(deckCahracter, CurrentDeck),
            ChainSetEdit = GetChainSkillTabData(deckCahracter),
            ChargeSetEdit = GetChargeSkillTabData(deckCahracter),
        };

    public DeckEditCharacterTabData GetCharacterEditTabData(IUserDeckCharacterData editCharacter, IUserDeckData? deck) =>
        new()
        {
            CharacterCellList = Works
                .UserCharacterDataManager.GetAllDataList()
                .ConvertAll(character => CreateDeckEditCharacterCellData(editCharacter, character)),
        };

    public DeckEditCharacterCellData CreateDeckEditCharacterCellData(
        IUserDeckCharacterData? currentEditCharacterData,
        IUserCharacterData targetCharacterData
    ) =>
        new()
        {
            Character = targetCharacterData,
            IsInstalled = Members.Any(member => member.CharacterId == targetCharacterData.CharacterId),
            IsEditingCharacter = targetCharacterData.CharacterId == currentEditCharacterData?.CharacterId,
        };

    public DeckEditWeaponTabData GetWeaponEditTabData(IUserDeckCharacterData editCharacter, IUserDeckData? deck) =>
        new()
        {
            WeaponCellList = WeaponCells(editCharacter, deck, Works.UserWeaponDataManager.GetAllDataList()),
            CurrentCharacterWeapon = editCharacter.Weapon,
        };

    List<DeckEditWeaponCellData> WeaponCells(IUserDeckCharacterData? edited, IUserDeckData? deck, IEnumerable<IUserWeaponData> weapons) =>
        [.. weapons.Select(weapon => CreateDeckEditWeaponCellData(edited, deck?.CharacterList ?? [], weapon))];

    public DeckEditWeaponCellData CreateDeckEditWeaponCellData(
        IUserDeckCharacterData? currentEditCharacterData,
        IUserDeckCharacterData[] currentCharacterDataList,
        IUserWeaponData targetWeaponData
    ) =>
        new()
        {
            Weapon = targetWeaponData,
            InstallCharacter = Array.Find(currentCharacterDataList, member => member?.IsWeaponInstalled(targetWeaponData) ?? false),
            IsInstalled = currentEditCharacterData?.IsWeaponInstalled(targetWeaponData) ?? false,
        };

    /// <param name="characterListFilter">Kept for the next time; null takes the last one.</param>
    public List<DeckEditCharacterCellData> SortCharacterList(CharacterCommonFilter? characterListFilter)
    {
        if (characterListFilter is not null)
            VeltoUserDataStorageUtility.SaveStorage(VeltoMachineStorageKey.SORT_DECK_CHARACTER, CharacterListFilter = characterListFilter);
        var filter = CharacterListFilter;
        return (
            Utility.SortCharacterList(
                Works.UserCharacterDataManager.GetAllDataList(),
                filter.Attributes,
                filter.Skills,
                filter.SortKey,
                filter.SortType
            ) ?? []
        ).ConvertAll(character => CreateDeckEditCharacterCellData(CurrentEditCharacter, character));
    }

    /// <param name="weaponListFilter">Kept for the next time; null takes the last one.</param>
    public List<DeckEditWeaponCellData> SortWeaponList(WeaponFilter? weaponListFilter)
    {
        if (weaponListFilter is not null)
            VeltoUserDataStorageUtility.SaveStorage(VeltoMachineStorageKey.SORT_DECK_WEAPON, WeaponListFilter = weaponListFilter);
        var filter = WeaponListFilter;
        return WeaponCells(
            CurrentEditCharacter,
            CurrentDeck,
            Utility.SortWeaponList(
                Works.UserWeaponDataManager.GetAllDataList(),
                filter.Attributes,
                filter.SortKey,
                filter.SortType,
                CurrentEditCharacter?.SpecialtySkill ?? SkillCategory.NONE
            )
        );
    }

    // ---- skills; null without weapons

    public DeckEditActiveSkillSetTabData? GetChainSkillTabData(IUserDeckCharacterData editCharacter) =>
        SkillTab(
            editCharacter,
            [.. editCharacter.ChainSet ?? []],
            SkillType.CHAIN,
            static weapon => weapon.ChainSkillList,
            static skill => Works.UserSkillDataManager.CalculateSpecialtyCharacterKPCutValue(skill.Kp)
        );

    public DeckEditActiveSkillSetTabData? GetChargeSkillTabData(IUserDeckCharacterData editCharacter) =>
        SkillTab(
            editCharacter,
            [.. editCharacter.ChargeSet ?? []],
            SkillType.CHARGE,
            static weapon => weapon.ChargeSkillList,
            static skill => Works.UserSkillDataManager.CalculateSpecialtyCharacterCoolDownCutValue(skill.CooldownTime)
        );

    static DeckEditActiveSkillSetTabData? SkillTab(
        IUserDeckCharacterData character,
        List<IUserDeckActiveSkillSetData> set,
        SkillType type,
        Func<IUserWeaponData, List<IUserWeaponSkillData>?> skills,
        Func<IUserWeaponSkillData, int> cut
    )
    {
        if (character.Weapon is null)
            return null;
        var cells = (
            from weapon in character.AllWeapons
            from skill in skills(weapon) ?? []
            let index = set.FindIndex(gear => gear.IsEquals(weapon, skill))
            select new DeckEditActiveSkillCellData
            {
                UserWeapon = weapon,
                Skill = skill,
                IsInstalled = index >= 0,
                InstalledIndex = index,
                SpecialtySkillCutValue = skill.Category == character.SpecialtySkill ? cut(skill) : 0,
            }
        ).ToList();
        cells.Sort((a, b) => SortActiveSkillCellDataComparator(a, b, type, character.SpecialtySkill, character.Attribute));
        return new() { ActiveSkillCellList = cells, CurrentCharacterActiveSkillSet = set };
    }

    /// <summary>First what suits the character, then what is rare and strong.</summary>
    public static int SortActiveSkillCellDataComparator(
        DeckEditActiveSkillCellData a,
        DeckEditActiveSkillCellData b,
        SkillType type,
        SkillCategory category,
        Attribute attribute
    )
    {
        var order = (b.Skill!.Category == category).CompareTo(a.Skill!.Category == category);
        if (order == 0)
            order = (b.Skill.Attribute == attribute).CompareTo(a.Skill.Attribute == attribute);
        if (order == 0)
            order = b.Skill.Rarity.CompareTo(a.Skill.Rarity);
        if (order == 0 && type == SkillType.CHAIN)
            order = b.Skill.Kp.CompareTo(a.Skill.Kp);
        if (order == 0 && type == SkillType.CHARGE)
            order = b.Skill.CooldownTime.CompareTo(a.Skill.CooldownTime);
        return order != 0 ? order : string.CompareOrdinal(a.Skill.SkillId, b.Skill.SkillId);
    }
}
