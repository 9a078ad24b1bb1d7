namespace Velto;

/// <summary>The player's weapons, one of which shows its tree next.</summary>
[Family(Loader = "SkillTree", Order = 6)]
public partial class SkillTreeSelectBaseViewModel : ViewModel
{
    public partial WeaponPosition WeaponCategory { get; set; }
    public partial IUserWeaponData? Target { get; set; }

    /// <summary>A pulse: the list has another order. The view takes it back.</summary>
    [Bound]
    public partial bool IsReloaded { get; set; }
    public partial Sortkey Sortkey { get; set; }
    public partial ObservableList<IUserWeaponData> Weapons { get; }

    [Command]
    public partial void ExecuteSkillTreeBaseChangeCategory(WeaponPosition arg);

    [Command]
    public partial void ExecuteSkillTreeSelectBaseCell(IUserWeaponData arg);

    [Command]
    public partial void ExecuteSkillTreeShowWeaponDetail(IUserWeaponData arg);

    [Command]
    public partial void ExecuteSkillTreeBaseSelectEnd();

    [Command]
    public partial void ExecuteSkillTreeShowBaseWeaponSortPopup();
}
