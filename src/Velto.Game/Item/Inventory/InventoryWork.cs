using static Velto.GameState;

namespace Velto;

/// <summary>The lists of all characters and weapons, sorted as the player last wanted.</summary>
public class InventoryWork : BaseWork
{
    Dictionary<string, bool> _installedCharacterList = [];
    List<UserCharacterData> _allUserCharacterList = [];
    List<UserWeaponData> _allUserWeaponsList = [];

    public List<InventoryCharacterCellData> CharacterList { get; private set; } = [];
    public Dictionary<WeaponPosition, List<InventoryWeaponCellData>> WeaponListContainer { get; private set; } = [];
    public InventoryContentType ContentType { get; private set; }
    public CharacterCommonFilter CharacterListFilter { get; private set; } = null!;
    public WeaponFilter WeaponListFilter { get; private set; } = null!;

    /// <summary>How many characters or weapons the player has, also those that the filter hides.</summary>
    public int OwnedNumber => ContentType == InventoryContentType.CHARACTER ? _allUserCharacterList.Count : _allUserWeaponsList.Count;
    public int WeaponBoxLimitNumber => Works.UserPointDataManager.GetCurrentWeaponBoxLimit();

    public void Init(InventoryContentType contentType)
    {
        ContentType = contentType;
        CharacterListFilter = CharacterCommonFilter.Load(VeltoMachineStorageKey.SORT_INVENTORY_CHARACTER);
        WeaponListFilter = Works.WeaponCommonWork.LoadFilter(VeltoMachineStorageKey.SORT_INVENTORY_WEAPON);
        _installedCharacterList = Works.UserDeckDataManager.GetInstalledDeckCharacterList();
        ReCreateSortList();
        _workStatus = WorkStatus.IDLE;
        _isInit = true;
    }

    public List<InventoryWeaponCellData> GetWeaponByPosition(WeaponPosition key) => WeaponListContainer[key];

    /// <summary>Takes the player's new choice and remembers it.</summary>
    public void ExecuteTargetCandidateSort<T>(T filter)
    {
        if (filter is CharacterCommonFilter characters)
            VeltoUserDataStorageUtility.SaveStorage(VeltoMachineStorageKey.SORT_INVENTORY_CHARACTER, CharacterListFilter = characters);
        else if (filter is WeaponFilter weapons)
            VeltoUserDataStorageUtility.SaveStorage(VeltoMachineStorageKey.SORT_INVENTORY_WEAPON, WeaponListFilter = weapons);
        else
            return;
        SortList();
    }

    /// <summary>After something was won, sold or grown.</summary>
    public void ReCreateSortList()
    {
        if (ContentType == InventoryContentType.WEAPON)
            _allUserWeaponsList = Works.UserWeaponDataManager.GetAllDataList();
        else
            _allUserCharacterList = Works.UserCharacterDataManager.GetAllDataList();
        SortList();
    }

    public void SortList()
    {
        if (ContentType == InventoryContentType.CHARACTER)
            CharacterList =
            [
                .. (
                    Utility.SortCharacterList(
                        _allUserCharacterList,
                        CharacterListFilter.Attributes,
                        CharacterListFilter.Skills,
                        CharacterListFilter.SortKey,
                        CharacterListFilter.SortType
                    ) ?? []
                ).Select(character => new InventoryCharacterCellData
                {
                    CharacterData = character,
                    Installed = _installedCharacterList.ContainsKey(character.CharacterId),
                }),
            ];
        else
            WeaponListContainer = Works
                .WeaponCommonWork.SortByPosition(_allUserWeaponsList, WeaponListFilter)
                .ToDictionary(
                    static place => place.Key,
                    static place => place.Value.ConvertAll(static weapon => new InventoryWeaponCellData { WeaponData = weapon })
                );
    }
}
