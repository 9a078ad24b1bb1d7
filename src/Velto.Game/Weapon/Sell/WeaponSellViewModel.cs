namespace Velto;

/// <summary>Frame of the screen on which weapons are sold.</summary>
[Family(Loader = "WeaponSell", Order = 1)]
public partial class WeaponSellViewModel : ContentViewModel
{
    public partial WeaponSellSelectViewModel? WeaponSellSelectVM { get; set; }

    /// <summary>A pulse, which the view resets.</summary>
    [Bound]
    public partial bool IsBackButtonPressed { get; set; }
}
