namespace Velto;

/// <summary>Tells how far a weapon can grow now that it is free.</summary>
[Family(Loader = "WeaponLiberate", Order = 3)]
public partial class WeaponLiberateResultPopupViewModel : GenericPopupViewModel
{
    public partial IUserWeaponData? BeforeApiWeaponData { get; set; }
    public partial IUserWeaponData? AfterApiWeaponData { get; set; }
}
