namespace Velto;

/// <summary>Tells how far a weapon can grow now.</summary>
[Family(Loader = "WeaponLimitbreak", Order = 3)]
public partial class WeaponLimitBreakResultPopupViewModel : GenericPopupViewModel
{
    public partial IUserWeaponData? BeforeApiWeaponData { get; set; }
    public partial IUserWeaponData? AfterApiWeaponData { get; set; }
}
