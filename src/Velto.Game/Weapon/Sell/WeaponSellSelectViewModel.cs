namespace Velto;

/// <summary>The choice of weapons to sell, and their sale. The three flags are pulses; the view resets the last two.</summary>
[Family(Loader = "WeaponSell", Order = 2)]
public partial class WeaponSellSelectViewModel : ViewModel
{
    /// <summary>Set after <see cref="CurrentDisplayWeapons"/>, which the view then reads.</summary>
    [Bound]
    public partial WeaponPosition CurrentWeapon { get; set; }

    [Bound]
    public partial int VirtualSellingPrice { get; set; }
    public partial int CurrentGold { get; set; }
    public partial int AfterGold { get; set; }

    [Bound]
    public partial bool IsWeaponSellExecuted { get; set; }

    [Bound]
    public partial bool IsLoaded { get; set; }

    [Bound]
    public partial bool IsSorted { get; set; }

    /// <summary>The Work's own list.</summary>
    [Bound]
    public partial List<IUserWeaponData>? SelectedWeapons { get; set; }
    public partial List<IUserWeaponData>? CurrentDisplayWeapons { get; set; }
    public partial Sortkey Sortkey { get; set; }

    [Command]
    public partial void ExecuteWeaponSellChangeDisplayWeapon(WeaponPosition arg);

    [Command]
    public partial void ExecuteWeaponSellSelectWeaponCell(IUserWeaponData arg);

    [Command]
    public partial void ExecuteWeaponSellShowWeaponDetail(IUserWeaponData arg);

    [Command]
    public partial void ExecuteWeaponSellDeselectWeaponCell(IUserWeaponData arg);

    [Command]
    public partial void ExecuteWeaponSellShowConfirmPopup();

    [Command]
    public partial void ExecuteWeaponSellShowEndPopup();

    [Command]
    public partial void ExecuteWeaponSellShowSortPopup();

    [Command]
    public partial void ExecuteBackFromWeaponSell();
}
