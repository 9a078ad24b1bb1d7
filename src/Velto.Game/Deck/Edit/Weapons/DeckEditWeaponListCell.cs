namespace Velto;

/// <summary>A weapon that the character could carry. What he carries now offers to be put down; what another carries has a mark.</summary>
public class DeckEditWeaponListCell : TableCell
{
    const WeaponThumbData.Size SIZE = WeaponThumbData.Size.SIZE_210;

    [Scene]
    SceneObject _thumbContainer,
        _removeIcon;

    readonly WeaponThumbData _weaponThumbData = new();
    WeaponThumb _thumbnail = null!;
    IDeckEditWeaponContainerDelegate _deckEditWeaponContainerDelegate = null!;
    DeckEditWeaponCellData _data = null!;

    protected override void OnWake()
    {
        _thumbnail = CommonUIFactory.Instance.CreateWeaponThumb(SIZE, _thumbContainer);
        _thumbnail.SetClickHandler(() => _deckEditWeaponContainerDelegate.TapWeaponListCell(_data));
        _thumbnail.SetLongClickHandler(() => _deckEditWeaponContainerDelegate.ShowDetailPopup(_data.Weapon));
    }

    public void Setup(IDeckEditWeaponContainerDelegate deckEditWeaponContainerDelegate) =>
        _deckEditWeaponContainerDelegate = deckEditWeaponContainerDelegate;

    public void UpdateData(DeckEditWeaponCellData cellData, Sortkey filterSortKey)
    {
        _data = cellData;
        if (filterSortKey == Sortkey.SPECIAL_SKILL && _deckEditWeaponContainerDelegate.GetCurrentCharacterData() is { } character)
            _weaponThumbData.SetWeaponThumbData(cellData.Weapon, SIZE, character.SpecialtySkill, filterSortKey);
        else
            _weaponThumbData.SetWeaponThumbData(cellData.Weapon, SIZE, filterSortKey);
        _thumbnail.UpdateData(_weaponThumbData, null);
        _thumbnail.SetLockIcon(cellData.Weapon.IsLock);
        _thumbnail.SetInstalledIcon(cellData is { IsInstalled: false, InstallCharacter: not null });
        _removeIcon.Active = cellData.IsInstalled;
        _thumbnail.Button?.OfferRemoval(cellData.IsInstalled);
    }
}
