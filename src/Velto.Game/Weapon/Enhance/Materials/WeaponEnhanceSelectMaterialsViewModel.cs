/*
 * Holds what the material screen shows and the commands it can send. The view is notified of the
 * three bound properties and reads the rest when one of them changes, so the unbound values must
 * be in place before a bound one is set.
 */
namespace Velto;

/// <summary>The choice of what a weapon gets, and what it would become. The Work holds the choice; these are its copies.</summary>
[Family(Loader = "WeaponEnhance", Order = 3)]
public partial class WeaponEnhanceSelectMaterialsViewModel : ViewModel
{
    public partial WeaponEnhanceBaseWeaponData? Target { get; set; }

    /// <summary>
    /// A change makes the view redraw the choice from SelectedWeapons and SelectedItems, so both
    /// have to be set first. Null leaves the view as it is.
    /// </summary>
    [Bound]
    public partial IAddParamWeaponData? AddParameterData { get; set; }

    /// <summary>A pulse, which the view resets.</summary>
    [Bound]
    public partial bool IsReloaded { get; set; }

    /// <summary>A pulse, which the view resets.</summary>
    [Bound]
    public partial bool IsAPIExecuted { get; set; }
    public partial Sortkey Sortkey { get; set; }
    /// <summary>
    /// The three displayed lists are read when a tab is filled; a new list shows up only after
    /// IsReloaded or a change of tab.
    /// </summary>
    public partial List<WeaponEnhanceMaterialWeaponData>? DisplayedWeapons { get; set; }
    public partial List<IUserItemData>? DisplayedSkillUpMaterials { get; set; }
    public partial List<IUserItemData>? DisplayedItems { get; set; }
    public partial List<WeaponEnhanceMaterialWeaponData>? SelectedWeapons { get; set; }
    /// <summary>
    /// One entry per chosen item, with its amount in UseQuantity.
    /// </summary>
    public partial List<IUserItemData>? SelectedItems { get; set; }
    public partial List<IUserWeaponData>? AllMaterialWeapons { get; set; }

    [Command]
    public partial void ExecuteWeaponEnhanceMaterialSelectEnd();

    [Command]
    public partial void ExecuteWeaponEnhanceMaterialReload();

    [Command]
    public partial void ExecuteWeaponEnhanceSelectMaterialItem(IUserItemData arg);

    [Command]
    public partial void ExecuteWeaponEnhanceSelectMaterialWeapon(WeaponEnhanceMaterialWeaponData arg);

    [Command]
    public partial void ExecuteWeaponEnhanceDeselectMaterialWeapon(WeaponEnhanceMaterialWeaponData arg);

    [Command]
    public partial void ExecuteWeaponEnhanceShowConfirmPopup();

    [Command]
    public partial void ExecuteWeaponEnhanceShowSortMaterialPopup();

    [Command]
    public partial void ExecuteWeaponEnhanceShowMaterialWeaponDetailPopup(IUserWeaponData arg);

    [Command]
    public partial void ExecuteWeaponEnhanceBackToSelect();

    [Command]
    public partial void ExecuteWeaponEnhanceShowItemDetail(IUserItemData arg);
}
