namespace Velto;

/// <summary>One item, and the step that the player chooses for it. The item controller takes that step.</summary>
[Family(Loader = "Item", Order = 7)]
public partial class ItemDetailPopupViewModel : GenericPopupViewModel
{
    public partial IUserItemData? UserItemData { get; set; }
    public partial int CurrentStamina { get; set; }
    public partial int MaxStamina { get; set; }
    public partial ItemPopupType ItemPopupType { get; set; }
    public partial ItemDetailPopupType ItemDetailPopupType { get; set; }
}
