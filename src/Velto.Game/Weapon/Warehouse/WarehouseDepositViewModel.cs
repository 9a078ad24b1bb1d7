/*
 * Holds what the deposit page shows and the commands it can give. The controller fills the values
 * on loading and after each move, and the view reads them. A command called by the view is
 * answered by the controller's override of the same name without "Execute".
 */
namespace Velto;

/// <summary>The screen on which weapons are chosen to be put on a shelf.</summary>
[Family(Loader = "Warehouse", Order = 1)]
public partial class WarehouseDepositViewModel : ContentViewModel, IShelfScreen
{
    /// <summary>
    /// The controller looks up the shelf's room, its data and its displayed number by this id.
    /// </summary>
    public partial string? SelectWarehouseId { get; set; }

    /// <summary>How much room the shelf has left.</summary>
    public partial int CurrentWarehouseCapacity { get; set; }
    /// <summary>
    /// Shown as the upper figure beside the player's number of weapons; it does not limit the
    /// choice.
    /// </summary>
    public partial int WeaponBoxLimitNumber { get; set; }

    /// <summary>
    /// The sort button takes its label from this filter's key, or from LEVEL while it is null.
    /// </summary>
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

    /// <summary>
    /// Changes the Work's choice by the weapon's id; SelectedWeapons is then set again from there.
    /// </summary>
    [Command]
    public partial void ExecuteSelectWeaponCell(IUserWeaponData arg);

    [Command]
    public partial void ExecuteDeselectWeaponCell(IUserWeaponData arg);

    [Command]
    public partial void ExecuteOpenConfirmPopup();

    [Command]
    public partial void ExecuteOpenWeaponSortPopup();

    [Command]
    public partial void ExecuteOpenWeaponDetailPopup(TableCell arg);

    [Command]
    public partial void ExecuteMoveToInventory();
}
