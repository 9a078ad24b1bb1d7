namespace Velto;

/// <summary>The screen on which a weapon that can't grow otherwise is set free. The last two flags are pulses, which the view resets.</summary>
[Family(Loader = "WeaponLiberate", Order = 1)]
public partial class WeaponLiberateSelectViewModel : ContentViewModel, IWeaponPositionLists<IUserWeaponData>
{
    [Bound]
    public partial List<IUserItemData>? MaterialItemList { get; set; }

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

    /// <summary>All that the five lists are made of.</summary>
    public partial List<UserWeaponData>? LiberatableList { get; set; }

    [Bound]
    public partial IUserWeaponData? SelectedWeapon { get; set; }

    /// <summary>The same weapon after it has been set free.</summary>
    public partial IUserWeaponData? LiberatedWeapon { get; set; }

    [Bound]
    public partial WeaponFilter? SortFilter { get; set; }

    /// <summary>Starts the show.</summary>
    [Bound]
    public partial CultivationAnimationData? AnimationData { get; set; }
    public partial int CurrentEnd { get; set; }

    [Bound]
    public partial int RequiredEnd { get; set; }

    /// <summary>The result has been read.</summary>
    [Bound]
    public partial bool IsAnimationEnd { get; set; }

    [Bound]
    public partial bool IsBackButtonPressed { get; set; }

    [Command]
    public partial void ExecuteFinishLoadContentView();

    [Command]
    public partial void ExecuteOpenDetailPopupForMaterial(IUserItemData arg);

    [Command]
    public partial void ExecuteOpenDetailPopupForWeapon(IUserWeaponData arg);

    [Command]
    public partial void ExecuteOpenLiberateConfirmPopup();

    [Command]
    public partial void ExecuteOpenLiberateResultPopup();

    [Command]
    public partial void ExecuteOpenWeaponSortPopup();

    [Command]
    public partial void ExecuteSelectLiberationWeapon(IUserWeaponData arg);

    [Command]
    public partial void ExecuteDeSelectLiberationWeapon();

    [Command]
    public partial void ExecuteHideLoading();

    [Command]
    public partial void ExecuteMoveToHome();
}
