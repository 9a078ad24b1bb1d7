namespace Velto;

/// <summary>Asks whether weapons are to be sold for this price.</summary>
[Family(Loader = "WeaponSell", Order = 3)]
public partial class WeaponSellConfirmPopupViewModel : GenericPopupViewModel
{
    public partial int CurrentGold { get; set; }
    public partial int VirtualSellingPrice { get; set; }

    /// <summary>Some of them may lie on other tabs, or behind a filter.</summary>
    public partial int WeaponCount { get; set; }
    public partial bool IsCaution { get; set; }
    public partial ObservableList<Warning> WarningList { get; }
}
