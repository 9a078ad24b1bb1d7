namespace Velto;

/// <summary>What the deck screen needs of the popup that sorts weapons.</summary>
[Family(Loader = "Popup", Order = 12)]
public partial class WeaponSortPopupViewModel : GenericPopupViewModel
{
    public partial WeaponFilter? Filter { get; set; }
    public partial WeaponSortContentType FromContentType { get; set; }
}
