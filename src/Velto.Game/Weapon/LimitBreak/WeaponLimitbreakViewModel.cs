namespace Velto;

/// <summary>The screen on which copies of a weapon raise its highest level: first the weapon is chosen, then the copies. The four flags are pulses, which the view resets.</summary>
[Family(Loader = "WeaponLimitbreak", Order = 1, View = typeof(WeaponLimitBreakView))]
public partial class WeaponLimitbreakViewModel : ContentViewModel
{
    public partial int RequiredGold { get; set; }
    public partial int CurrentGold { get; set; }
    public partial IUserWeaponData? TargetWeaponData { get; set; }

    /// <summary>The weapon as the chosen copies would make it.</summary>
    public partial IUserWeaponData? ExpectedWeaponData { get; set; }

    /// <summary>The result has been read.</summary>
    [Bound]
    public partial bool IsAnimationEnd { get; set; }

    [Bound]
    public partial bool IsBaseSorted { get; set; }

    [Bound]
    public partial bool IsMaterialSorted { get; set; }

    /// <summary>Starts the show.</summary>
    [Bound]
    public partial CultivationAnimationData? AnimationData { get; set; }
    public partial Sortkey BaseSortkey { get; set; }
    public partial Sortkey MaterialSortkey { get; set; }

    [Bound]
    public partial bool IsBackButtonPressed { get; set; }
    public partial ObservableList<IUserWeaponData> AllWeaponTargetCandidates { get; }
    public partial ObservableList<IUserWeaponData> AttackWeaponTargetCandidates { get; }
    public partial ObservableList<IUserWeaponData> DefenceWeaponTargetCandidates { get; }
    public partial ObservableList<IUserWeaponData> AccessoryWeaponTargetCandidates { get; }
    public partial ObservableList<IUserWeaponData> BioWeaponTargetCandidates { get; }
    public partial ObservableList<IUserWeaponData> MaterialCandidateWeapons { get; }
    public partial ObservableList<IUserWeaponData> SelectedMaterialWeapons { get; }

    [Command]
    public partial void ExecuteWeaponLimitBreakShowBaseSortPopup();

    [Command]
    public partial void ExecuteWeaponLimitBreakShowMaterialSortPopup();

    [Command]
    public partial void ExecuteWeaponLimitBreakSelectBaseEnd();

    [Command]
    public partial void ExecuteWeaponLimitBreakBackToMenu();

    [Command]
    public partial void ExecuteWeaponLimitBreakShowConfirmPopup();

    [Command]
    public partial void ExecuteWeaponLimitBreakAnimationStart();

    [Command]
    public partial void ExecuteWeaponLimitBreakAnimationEnd();

    [Command]
    public partial void ExecuteWeaponLimitBreakBaseCellSelect(IUserWeaponData arg);

    [Command]
    public partial void ExecuteWeaponLimitBreakMaterialCellSelect(IUserWeaponData arg);

    [Command]
    public partial void ExecuteWeaponLImitBreakShowWeaponDetail(IUserWeaponData arg);

    [Command]
    public partial void ExecuteWeaponLimitBreakMaterialCellDeselect(IUserWeaponData arg);
}
