using static Velto.GameState;

namespace Velto;

/// <summary>Changes the player's decks: on a copy, until it is saved.</summary>
/// <remarks>The lists of the four tabs are in a further file.</remarks>
public partial class DeckEditWork : BaseWork
{
    public UserDeckDataManager UserDeckDataManager => Works.UserDeckDataManager;
    public DeckCommonWork DeckCommonWork => Works.DeckCommonWork;

    public List<IUserDeckData> DeckDataList { get; set; } = [];
    public int DeckIndex { get; set; }

    /// <summary>The one among them that is being changed.</summary>
    public IUserDeckEditData? CurrentDeck
    {
        get => DeckDataList.GetSafeValue(DeckIndex) as IUserDeckEditData;
        set => UpdateCurrentDeckDataOnList(value!);
    }
    public int CurrentSlot { get; set; }

    /// <summary>Who sits in the chosen slot. Every change puts another record there, so one that is shown stays as it was.</summary>
    public IUserDeckCharacterEditData? CurrentEditCharacter
    {
        get => CurrentDeck?.CharacterList.GetSafeValue(CurrentSlot) as IUserDeckCharacterEditData;
        set => CurrentDeck?.UpdateTargetSlotCharacter(CurrentSlot, value);
    }
    public CharacterCommonFilter CharacterListFilter { get; set; } = null!;
    public WeaponFilter WeaponListFilter { get; set; } = null!;

    /// <param name="deckIndex">-1 for the deck in use.</param>
    public void Init(int deckIndex)
    {
        DeckIndex = deckIndex == -1 ? UserDeckDataManager.CurrentDeckIndex : deckIndex;
        Reload();
        CharacterListFilter = CharacterCommonFilter.Load(VeltoMachineStorageKey.SORT_DECK_CHARACTER);
        WeaponListFilter = Works.WeaponCommonWork.LoadFilter(VeltoMachineStorageKey.SORT_DECK_WEAPON);
        _workStatus = WorkStatus.IDLE;
        _isInit = true;
    }

    IUserDeckCharacterData? At(int slot) =>
        CurrentDeck?.CharacterList.GetSafeValue(slot) is { CharacterId.Length: > 0 } character ? character : null;

    IEnumerable<IUserDeckCharacterData> Members =>
        (CurrentDeck?.CharacterList ?? []).Where(static character => character is { CharacterId.Length: > 0 });

    /// <summary>A deck in which nobody sits can't be saved, and has nothing to lose.</summary>
    public bool HasMembers => Members.Any();

    /// <summary>An empty chair is a record without ids, and can be chosen too. False for a slot that the deck doesn't have.</summary>
    public bool SetDeckCurrentCharacterSlot(int slot)
    {
        if (CurrentDeck?.CharacterList.GetSafeValue(slot) is null)
        {
            Log.Error("Deck Character not found");
            return false;
        }
        CurrentSlot = slot;
        return true;
    }

    /// <summary>Null for a slot that the deck doesn't have.</summary>
    public DeckEditSelectionData? ChangeCurrentEditCharacter(int slot) =>
        SetDeckCurrentCharacterSlot(slot) ? GetDeckCharacterEditData(CurrentEditCharacter!) : null;

    public DeckEditSelectionData? GetDeckCharacterEditData(int slot) => ChangeCurrentEditCharacter(slot);

    public void UpdateCurrentDeckDataOnList(IUserDeckData deckData) => DeckDataList[DeckIndex] = deckData;

    /// <summary>Drops what was not saved.</summary>
    public void ChangeNextDeck(int changeDeckIndex)
    {
        DeckIndex = changeDeckIndex;
        Reload();
        _workStatus = WorkStatus.CHANGING;
    }

    public void ChangeLeader(int index)
    {
        if (At(index) is { } character)
            ChangeLeader(character.CharacterId);
    }

    public void ChangeLeader(string newLeaderCharacterId)
    {
        CurrentDeck?.ChangeLeaderCharacterId(newLeaderCharacterId);
        _workStatus = WorkStatus.CHANGING;
    }

    /// <summary>Puts another deck's contents into this one; it still has to be saved.</summary>
    public bool CopyDeck(int copyDeckIndex)
    {
        if (UserDeckDataManager.GetDataByIndex(copyDeckIndex) is not { } source || CurrentDeck is not { } current)
            return false;
        CurrentDeck = new UserDeckData(source) { DeckId = current.DeckId, DeckIndex = current.DeckIndex };
        return true;
    }

    /// <summary>Two of one group can't be in the same deck.</summary>
    public int? GetSameCharacterGroupSlotIndex(ICharacterData? targetCharacterData) =>
        Array.FindIndex(
            CurrentDeck?.CharacterList ?? [],
            character => character is { CharacterId.Length: > 0 } && character.IsGroupEquals(targetCharacterData)
        )
            is >= 0
                and var slot
            ? slot
            : null;

    /// <summary>After a weapon of the character in the chosen slot has grown.</summary>
    public void UpdateCurrentCharacterWeaponSlotFromMaster(IUserWeaponData weaponData)
    {
        if (
            Works.UserWeaponDataManager.GetData(weaponData.UserWeaponId) is not { } fresh
            || At(CurrentSlot) is not { } shown
            || !shown.IsWeaponInstalled(fresh)
        )
            return;
        var character = new UserDeckCharacterData(shown);
        character.Weapon![fresh.Position] = new UserWeaponData(fresh);
        CurrentEditCharacter = character;
    }

    /// <summary>Puts a skill into a place of its set. It stands in one place at most: picked a second time it moves, or leaves the place that it is in.</summary>
    public void PickSkill(IUserDeckActiveSkillSetData picked, int place)
    {
        if (CurrentDeck is not { } deck || At(CurrentSlot) is not { } character || picked.Skill is not { } skill)
            return;
        if (skill.SkillType == SkillType.CHARGE)
            Pick(character.ChargeSet, deck.InstallChargeSetGear, deck.SwapChargeSetGear, deck.UninstallChargeSetGear);
        else if (skill.SkillType == SkillType.CHAIN)
            Pick(character.ChainSet, deck.InstallChainSetGear, deck.SwapChainSetGear, deck.UninstallChainSetGear);

        void Pick<T>(
            List<T> set,
            Action<int, IUserWeaponData?, IUserWeaponSkillData, int> install,
            Action<int, int, int> swap,
            Action<int, int> uninstall
        )
            where T : IUserDeckActiveSkillSetData
        {
            var before = set.FindIndex(gear => gear.IsEquals(picked));
            if (before < 0)
                install(CurrentSlot, picked.UserWeapon, skill, place);
            else if (before == place)
                uninstall(CurrentSlot, place);
            else
                swap(CurrentSlot, before, place);
        }
    }

    // ---- recommendations

    /// <summary>Equips the character that is being changed. The other characters keep their weapons.</summary>
    public void ExecuteWeaponRecommend(
        DeckImportantPoint point,
        Attribute attr,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        if (CurrentEditCharacter is not { } edited)
        {
            Refuse("no character is being changed", onFail);
            return;
        }
        if (string.IsNullOrEmpty(edited.CharacterId))
        {
            onSuccess?.Invoke(); // an empty chair carries nothing
            return;
        }
        var held = Members
            .Where(member => member.CharacterId != edited.CharacterId)
            .SelectMany(static member => member.AllWeapons ?? [])
            .Select(static weapon => weapon.UserWeaponId)
            .ToHashSet();
        CurrentEditCharacter = DeckCommonWork.RecommendEquipment(edited, held, point, attr);
        onSuccess?.Invoke();
    }

    /// <summary>Builds the whole deck and saves it. False when there is nobody to put into it.</summary>
    /// <param name="isFixCharacter">Keeps the characters and only equips them.</param>
    public bool ExecuteDeckRecommend(
        DeckImportantPoint point,
        Attribute attr,
        bool isFixCharacter,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        var characters = isFixCharacter
            ? [.. Members.Select(static member => new UserDeckCharacterData(member))]
            : DeckCommonWork.SetDeckCharacterRecommend(point, attr, VeltoConfig.RECOMMEND_CHARACTER_SELECT_COUNT, null);
        if (characters is not { Count: > 0 } || CurrentDeck is not { } deck)
            return false;
        Calls.DeckUserApiConnection.ExecuteEdit(
            DeckCommonWork.RecommendDeck(deck, characters, point, attr, isFixCharacter),
            () =>
            {
                ExecuteRecommendAfterTask();
                onSuccess?.Invoke();
            },
            Begin(onFail),
            onMissionComplete,
            isCopy: false
        );
        return true;
    }

    // ---- saving

    public void ExecuteSaveDeck(IUserDeckData? deck, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete, bool isCopy)
    {
        if (deck is null)
        {
            Refuse("no deck to save", onFail);
            return;
        }
        Calls.DeckUserApiConnection.ExecuteEdit(
            deck,
            () =>
            {
                ExecuteSaveDeckAfterTask();
                onSuccess?.Invoke();
            },
            Begin(onFail),
            onMissionComplete,
            isCopy
        );
    }

    public void ExecuteSaveDeckAfterTask() => Finish(Reload);

    public void ExecuteRecommendAfterTask() => Finish(Reload);

    void Reload() => DeckDataList = [.. UserDeckDataManager.GetAllDataList()];
}
