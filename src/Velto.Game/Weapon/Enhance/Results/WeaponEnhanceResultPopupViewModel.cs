namespace Velto;

/// <summary>The weapon before and after.</summary>
[Family(Loader = "WeaponEnhance", Order = 8)]
public partial class WeaponEnhanceResultPopupViewModel : GenericPopupViewModel
{
    public partial CultivationAnimationData? AnimationData { get; set; }

    /// <summary>The player has closed it to look at the weapon's skill tree.</summary>
    public partial bool IsTransitionEvolveTree { get; set; }

    /// <summary>This very step has made the weapon ready to be set free.</summary>
    public partial bool IsLiberatableWeapon { get; set; }

    [Command]
    public partial void ExecuteTransitionEvolveTreeFromEnhanceResult();
}
