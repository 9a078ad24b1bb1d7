namespace Velto;

/// <summary>Chooses which weapons are offered to be used up, and in which order.</summary>
[Family(Loader = "WeaponEnhance", Order = 6)]
public partial class WeaponEnhanceMaterialSortPopupViewModel : GenericPopupViewModel
{
    /// <summary>The popup's own: the Work's is changed only when the player confirms.</summary>
    public partial WeaponMaterialFilter? Filter { get; set; }
    public partial WeaponMaterialSortContentType FromContentType { get; set; }

    [Command]
    public partial void ExecuteChangeWeaponMaterialAttributeRefine(WeaponAttributeRefineData arg);

    [Command]
    public partial void ExecuteChangeWeaponMaterialSkillRefine(WeaponMaterialSkillRefineData arg);

    [Command]
    public partial void ExecuteWeaponMaterialSort(WeaponMaterialFilter arg);

    [Command]
    public partial void ExecuteReloadWeaponMaterialSortFilter();
}
