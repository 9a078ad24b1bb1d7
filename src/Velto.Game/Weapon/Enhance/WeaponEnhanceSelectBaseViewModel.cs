/*
 * Holds the state of the weapon choice between controller and view. The controller fills the
 * target and the five lists from the Work, and the view reacts to each bound one through its
 * Changed method. The commands carry the player's actions the other way.
 */
namespace Velto;

/// <summary>The choice of the weapon that is to be enhanced.</summary>
[Family(Loader = "WeaponEnhance", Order = 2)]
public partial class WeaponEnhanceSelectBaseViewModel : ViewModel
{
    [Bound]
    public partial IUserWeaponData? Target { get; set; }
    /// <summary>
    /// Not bound, so a new key alone redraws nothing. The view reads it when a list is drawn or the
    /// footer is set up.
    /// </summary>
    public partial Sortkey Sortkey { get; set; }

    [Bound]
    public partial List<WeaponEnhanceBaseWeaponData>? AllWeaponTargetCandidates { get; set; }

    [Bound]
    public partial List<WeaponEnhanceBaseWeaponData>? AttackWeaponTargetCandidates { get; set; }

    [Bound]
    public partial List<WeaponEnhanceBaseWeaponData>? DefenceWeaponTargetCandidates { get; set; }

    [Bound]
    public partial List<WeaponEnhanceBaseWeaponData>? AccessoryWeaponTargetCandidates { get; set; }

    [Bound]
    public partial List<WeaponEnhanceBaseWeaponData>? BioWeaponTargetCandidates { get; set; }

    [Command]
    public partial void ExecuteBackFromWeaponEnhance();

    [Command]
    public partial void ExecuteWeaponEnhanceSelectBaseCell(IUserWeaponData arg);

    [Command]
    public partial void ExecuteWeaponEnhanceBaseSelectEnd();

    [Command]
    public partial void ExecuteWeaponEnhanceShowBaseWeaponDetail(IUserWeaponData arg);

    [Command]
    public partial void ExecuteWeaponEnhanceShowBaseWeaponSortPopup();

    [Command]
    public partial void ExecuteWeaponEnhanceReloadCandidates();
}
