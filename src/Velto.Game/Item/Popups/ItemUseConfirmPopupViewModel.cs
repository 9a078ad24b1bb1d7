namespace Velto;

/// <summary>Asks whether one item is to be used for stamina.</summary>
[Family(Loader = "Item", Order = 12)]
public partial class ItemUseConfirmPopupViewModel : GenericPopupViewModel
{
    public partial IUserItemData? ItemData { get; set; }
    public partial int BeforeStamina { get; set; }
    public partial int AfterStamina { get; set; }
    public partial int MaxStamina { get; set; }
}
