namespace Velto;

/// <summary>The screen on which weapons and polish make another weapon stronger. It only holds its three steps together.</summary>
[Family(Loader = "WeaponEnhance", Order = 1)]
public partial class WeaponEnhanceViewModel : ContentViewModel
{
    [Bound]
    public partial WeaponEnhanceSubContentType SubContentType { get; set; }

    /// <summary>A pulse, which the view resets.</summary>
    [Bound]
    public partial bool IsBackButtonPressed { get; set; }

    [Command]
    public partial void ExecuteWeaponEnhanceSubContentLoaded(WeaponEnhanceSubContentType arg);

    [Command]
    public partial void ExecuteWeaponEnhanceSubContentChange(WeaponEnhanceSubContentType arg);
}
