namespace Velto;

/// <summary>The screen on which weapons are chosen to be taken back from a shelf.</summary>
[Family(Loader = "Warehouse", Order = 4)]
public partial class WarehouseTakeoutViewModel : ContentViewModel, IShelfScreen
{
    public partial string? SelectWarehouseId { get; set; }
    public partial int WarehouseCapacity { get; set; }

    /// <summary>How many more weapons the player can hold; below 0 when he holds too many already.</summary>
    public partial int UserWeaponCapacity { get; set; }

    [Bound]
    public partial WeaponFilter? WeaponListFilter { get; set; }

    [Bound]
    public partial List<IUserWeaponData>? WeaponAllDataList { get; set; }

    [Bound]
    public partial List<IUserWeaponData>? WeaponAttackDataList { get; set; }

    [Bound]
    public partial List<IUserWeaponData>? WeaponDefenseDataList { get; set; }

    [Bound]
    public partial List<IUserWeaponData>? WeaponAccessoryDataList { get; set; }

    [Bound]
    public partial List<IUserWeaponData>? WeaponBioDataList { get; set; }

    /// <summary>The Work's own list.</summary>
    public partial List<IUserWeaponData>? SelectedWeapons { get; set; }

    [Command]
    public partial void ExecuteSelectWeaponCellForTakeout(IUserWeaponData arg);

    [Command]
    public partial void ExecuteDeselectWeaponCellForTakeout(IUserWeaponData arg);

    [Command]
    public partial void ExecuteOpenConfirmPopup();

    [Command]
    public partial void ExecuteOpenWeaponSortPopup();

    [Command]
    public partial void ExecuteOpenWeaponDetailPopupForTakeout(TableCell arg);

    [Command]
    public partial void ExecuteMoveToWarehouseInventory();
}
