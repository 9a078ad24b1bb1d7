/*
 * Carries the result of an enhancement from the controller to the view, and the view's requests
 * back as commands.
 */
namespace Velto;

/// <summary>What enhancing has brought. The two flags are pulses, which the view resets.</summary>
[Family(Loader = "WeaponEnhance", Order = 4)]
public partial class WeaponEnhanceAnimationViewModel : ViewModel
{
    [Bound]
    public partial bool IsReloaded { get; set; }
    /// <summary>
    /// Not bound, so writing it does not wake the view; IsReloaded has to be raised after it to
    /// announce new data.
    /// </summary>
    public partial CultivationAnimationData? AnimationData { get; set; }

    [Bound]
    public partial bool IsSkillUpResultShow { get; set; }

    [Command]
    public partial void ExecuteWeaponEnhanceAnimationDataReload();

    [Command]
    public partial void ExecuteWeaponEnhanceAnimtionEnd();

    [Command]
    public partial void ExecuteWeaponEnhanceAnimationStart();

    [Command]
    public partial void ExecuteWeaponEnhanceShowResultPopup();

    [Command]
    public partial void ExecuteWeaponEnhanceShowSkillUpResultPopup();
}
