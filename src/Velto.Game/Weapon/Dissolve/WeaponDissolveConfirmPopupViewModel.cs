namespace Velto;

/// <summary>Asks whether weapons are to be taken apart for this gold and these things.</summary>
[Family(Loader = "WeaponDissolve", Order = 2)]
public partial class WeaponDissolveConfirmPopupViewModel : GenericPopupViewModel
{
    public partial List<IReward>? RewardsList { get; set; }
    public partial int GetEnd { get; set; }
}
