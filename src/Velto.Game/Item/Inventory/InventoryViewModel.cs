namespace Velto;

/// <summary>All characters or all weapons of the player.</summary>
[Family(Loader = "Inventory", Order = 1)]
public partial class InventoryViewModel : ContentViewModel, IWeaponPositionLists<InventoryWeaponCellData>
{
    public partial InventoryContentType ContentType { get; set; }
    public partial int WeaponBoxLimitNumber { get; set; }

    [Bound]
    public partial CharacterCommonFilter? CharacterListFilter { get; set; }

    [Bound]
    public partial WeaponFilter? WeaponListFilter { get; set; }

    [Bound]
    public partial List<InventoryCharacterCellData>? CharacterCellDataList { get; set; }

    [Bound]
    public partial List<InventoryWeaponCellData>? WeaponAllDataList { get; set; }

    [Bound]
    public partial List<InventoryWeaponCellData>? WeaponAttackDataList { get; set; }

    [Bound]
    public partial List<InventoryWeaponCellData>? WeaponDefenseDataList { get; set; }

    [Bound]
    public partial List<InventoryWeaponCellData>? WeaponAccessoryDataList { get; set; }

    [Bound]
    public partial List<InventoryWeaponCellData>? WeaponBioDataList { get; set; }

    [Command]
    public partial void ExecuteJumpInventoryList(OutGameContentsType arg);

    [Command]
    public partial void ExecuteOpenWarehouseSelectPopup();

    [Command]
    public partial void ExecuteOpenSortPopup();

    [Command]
    public partial void ExecuteOpenDetailPopup(TableCell arg);
}
