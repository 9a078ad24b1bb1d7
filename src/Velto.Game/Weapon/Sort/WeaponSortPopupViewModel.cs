namespace Velto;

/// <summary>Chooses which weapons a list shows, and in which order. The opener does the sorting.</summary>
[Family(Loader = "WeaponEnhance", Order = 7)]
public partial class WeaponSortPopupViewModel : GenericPopupViewModel
{
    /// <summary>The opener's own, which is changed in place; for the lists of the growth Works the popup makes a copy of theirs.</summary>
    public partial WeaponFilter? Filter { get; set; }
    public partial WeaponSortContentType FromContentType { get; set; }

    [Command]
    public partial void ExecuteChangeWeaponAttributeRefine(WeaponAttributeRefineData arg);

    [Command]
    public partial void ExecuteWeaponSort(WeaponFilter arg);

    [Command]
    public partial void ExecuteReloadWeaponSortFilter();
}
