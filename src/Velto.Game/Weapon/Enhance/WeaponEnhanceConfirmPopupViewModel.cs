/*
 * Holds what the confirmation shows: the weapon as it is, its values afterwards and the materials
 * to be spent. The view leaves its contents empty when WeaponBaseData is null and takes null
 * material lists as empty.
 */
namespace Velto;

/// <summary>Asks before a weapon is enhanced.</summary>
[Family(Loader = "WeaponEnhance", Order = 5)]
public partial class WeaponEnhanceConfirmPopupViewModel : GenericPopupViewModel
{
    public partial WeaponEnhanceBaseWeaponData? WeaponBaseData { get; set; }
    public partial IAddParamWeaponData? AfterWeaponData { get; set; }

    /// <summary>Percent.</summary>
    public partial int AutoSkillUpProbability { get; set; }
    public partial List<IUserItemData>? MaterialItems { get; set; }
    public partial List<WeaponEnhanceMaterialWeaponData>? MaterialWeapons { get; set; }
    public partial List<Warning>? Warnings { get; set; }
}
