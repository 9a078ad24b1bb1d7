namespace Velto;

/// <summary>What is left in a box, and the way to the next one.</summary>
[Family(Loader = "Gacha", Order = 6)]
public partial class GachaEventBoxContentsPopupViewModel : GenericPopupViewModel
{
    public partial EventGachaSetDisplayData? EventGachaSetDisplayData { get; set; }
    public partial Action? OnNextBoxClick { get; set; }
}
