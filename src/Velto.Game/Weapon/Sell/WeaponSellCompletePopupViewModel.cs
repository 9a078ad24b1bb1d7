namespace Velto;

/// <summary>Tells what a sale has brought.</summary>
[Family(Loader = "WeaponSell", Order = 4)]
public partial class WeaponSellCompletePopupViewModel : GenericPopupViewModel
{
    public partial int BeforeGold { get; set; }
    public partial int AfterGold { get; set; }
}
