namespace Velto;

/// <summary>Asks whether copies of a weapon are to be used up, for this price.</summary>
[Family(Loader = "WeaponLimitbreak", Order = 2)]
public partial class WeaponLimitBreakConfirmPopupViewModel : GenericPopupViewModel
{
    public partial int RequiredGold { get; set; }
    public partial int CurrentGold { get; set; }
    public partial ObservableList<IUserWeaponData> MaterialWeapons { get; }
    public partial ObservableList<Warning> Warnings { get; }
}
