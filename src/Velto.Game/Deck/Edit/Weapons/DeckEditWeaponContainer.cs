namespace Velto;

/// <summary>The page on which the player chooses the four weapons of a character.</summary>
public class DeckEditWeaponContainer : Component, IDeckEditWeaponContainerDelegate
{
    /// <summary>By slot.</summary>
    public static readonly WeaponPosition[] WEAPON_POSITION_INDEX_MAP =
    [
        WeaponPosition.ATTACK,
        WeaponPosition.DEFENSE,
        WeaponPosition.ACCESSORY,
        WeaponPosition.BIO,
    ];

    [Scene]
    DeckWeaponSlots _weaponSlots;

    [Scene]
    DeckWeaponPositionSkillSlots _skillSlots;

    [Scene]
    DeckEditWeaponListContainer _listContainer;

    IDeckEditDelegate _deckEditDelegate = null!;
    bool _enableSlotMove = true;

    int _nowIndex => Math.Max(0, SlotOf(GetWeaponPosition()));

    /// <summary>-1 for what is none of the four.</summary>
    public static int SlotOf(WeaponPosition position) => Array.IndexOf(WEAPON_POSITION_INDEX_MAP, position);

    public void Setup(IDeckEditDelegate deckEditDelegate)
    {
        _deckEditDelegate = deckEditDelegate;
        _skillSlots.Setup(deckEditDelegate);
        _weaponSlots.Setup(WEAPON_POSITION_INDEX_MAP.Length, this);
        _weaponSlots.SetSeType(VeltoButtonBase.SeType.NONE); // the slide that follows has a sound
        _listContainer.Setup(this);
        UpdateData();
    }

    public void SetSkillButtonAction(Action? onSwitch) => _skillSlots.SetContentSwitchAction(onSwitch);

    public void UpdateData()
    {
        UpdateWeaponSlotChanged();
        MarkSlot(_nowIndex);
    }

    public void UpdateWeaponSlotChanged()
    {
        UpdateWeaponListChanged();
        _skillSlots.UpdateData();
        _listContainer.RefreshListData(_nowIndex);
    }

    /// <summary>The slots too: they show the value that the lists are sorted by.</summary>
    public void UpdateWeaponListChanged()
    {
        _weaponSlots.UpdateData(GetCurrentCharacterData(), GetWeaponListFilter()?.SortKey ?? Sortkey.LEVEL);
        _listContainer.UpdateData();
    }

    void MarkSlot(int slotIndex)
    {
        _weaponSlots.UpdateCurrentSlot(slotIndex);
        _skillSlots.UpdateCurrentSlot(slotIndex);
    }

    public void OnTapSlot(int slotIndex)
    {
        var current = SlotOf(GetWeaponPosition());
        if (!_enableSlotMove || current < 0 || current == slotIndex)
            return;
        _enableSlotMove = false;
        MarkSlot(slotIndex);
        _listContainer.SlideContent(slotIndex, () => _enableSlotMove = true);
        SetWeaponPosition(WEAPON_POSITION_INDEX_MAP[slotIndex]);
    }

    public void OnLongTapSlot(int slotIndex)
    {
        if (GetCurrentCharacterData()?.AllWeaponsIncludesEmpty.GetSafeValue(slotIndex) is { AssetId.Length: > 0 } weapon)
            ShowDetailPopup(weapon);
    }

    // ---- for the lists

    public WeaponPosition GetWeaponPosition() => _deckEditDelegate.GetWeaponPosition();

    public void SetWeaponPosition(WeaponPosition position) => _deckEditDelegate.SetWeaponPosition(position);

    public List<DeckEditWeaponCellData>? GetDeckEditWeaponCellDataList() => _deckEditDelegate.GetDeckEditWeaponCellDataList();

    public WeaponFilter? GetWeaponListFilter() => _deckEditDelegate.GetWeaponListFilter();

    public IUserDeckCharacterEditData? GetCurrentCharacterData() => _deckEditDelegate.GetCurrentCharacterData();

    public void ShowDetailPopup(IUserWeaponData weaponData) => _deckEditDelegate.ShowDetailPopup(weaponData);

    public void TapWeaponListCell(DeckEditWeaponCellData weaponCellData) => _deckEditDelegate.TapWeaponListCell(weaponCellData);
}
