namespace Velto;

/// <summary>How often to reach into a box.</summary>
[Family(Loader = "Gacha", Order = 7)]
public partial class GachaEventItemDrawPopupViewModel : GenericPopupViewModel
{
    public partial int UseQuantity { get; set; }
    public partial EventGachaSetDisplayData? EventGachaSetDisplayData { get; set; }
    public partial Action? OnMoveToEventClick { get; set; }
    public partial int LastEventGachaSetDrawCount { get; set; }
}
