namespace Velto;

/// <summary>One weapon with its values, lock and the ways to make it stronger.</summary>
[Family(Loader = "Popup", Order = 6)]
public partial class WeaponDetailPopupViewModel : GenericPopupViewModel
{
    public partial IUserWeaponData? UserWeapon { get; set; }
    public partial bool CanEnhance { get; set; }
    public partial bool CanLimitBreak { get; set; }
    public partial bool CanEvolution { get; set; }
    public partial bool CanLiberate { get; set; }
    public partial bool IsWarehouse { get; set; }
    public partial bool IsUserWeapon { get; set; }
    public partial bool IsLvMaxParameter { get; set; }
    public partial bool IsSetLiberate { get; set; }

    [Bound]
    public partial bool IsLock { get; set; }
    public partial bool WillLock { get; set; }
    public partial bool HasLockIcon { get; set; }

    /// <summary>The server has stored another state of the lock.</summary>
    public Observable<bool> OnCloseWithLock => WillLockProperty.Where(static stored => stored);

    [Command]
    public partial void ExecuteWeaponDetailFooterButtonClicked(OutGameContentsType arg);

    [Command]
    public partial void ExecuteWeaponDetailLock();

    [Command]
    public partial void ExecuteWeaponDetailLiberateButtonClicked();
}
