namespace Velto;

/// <summary>Says why and for how long the game is closed.</summary>
[Family(Loader = "Maintenance", Order = 1)]
public partial class MaintenancePopupViewModel : GenericPopupViewModel
{
    public partial string? Content { get; set; }
    public partial string? Message { get; set; }
    public partial DateTime Start { get; set; }
    public partial DateTime End { get; set; }
}
