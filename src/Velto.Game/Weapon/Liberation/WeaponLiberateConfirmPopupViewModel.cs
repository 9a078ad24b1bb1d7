namespace Velto;

/// <summary>Asks whether a weapon is to be set free, for this price.</summary>
[Family(Loader = "WeaponLiberate", Order = 2)]
public partial class WeaponLiberateConfirmPopupViewModel : GenericPopupViewModel
{
    public partial List<IUserItemData>? MaterialItemList { get; set; }
    public partial int CurrentEnd { get; set; }
    public partial int RequiredEnd { get; set; }

    /// <summary>Nobody listens: whoever opens the popup learns from its closing.</summary>
    [Command]
    public partial void ExecuteLiberateSelectWeapon();
}
