namespace Velto;

/// <summary>The screen on which weapons are chosen to be taken apart.</summary>
[Family(Loader = "WeaponDissolve", Order = 1)]
public partial class WeaponDissolveSelectViewModel : ContentViewModel, IWeaponPositionLists<IUserWeaponData>
{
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

    /// <summary>In the order in which they were chosen.</summary>
    public partial List<IUserWeaponData>? SelectedWeapons { get; set; }
    public partial List<UserWeaponData>? UserWeaponList { get; set; }

    [Bound]
    public partial WeaponFilter? SortFilter { get; set; }

    /// <summary>The gold that the chosen ones bring. Set after every change of the choice, also to an equal value: the view then looks at the choice.</summary>
    [Bound]
    public partial int ExpectedEnd { get; set; }

    [Command]
    public partial void ExecuteFinishLoadContentView();

    [Command]
    public partial void ExecuteOpenDetailPopupForDissolveWeapon(IUserWeaponData arg);

    [Command]
    public partial void ExecuteOpenDissolveConfirmPopup();

    [Command]
    public partial void ExecuteOpenWeaponSortPopup();

    [Command]
    public partial void ExecuteMoveToCultivationMenu();

    [Command]
    public partial void ExecuteSelectDissolveWeapon(IUserWeaponData arg);

    [Command]
    public partial void ExecuteDeSelectDissolveWeapon(IUserWeaponData arg);
}
