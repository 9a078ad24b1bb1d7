namespace Velto;

/// <summary>Asks how an existing account is to be taken over.</summary>
[Family(Loader = "Title", Order = 3)]
public partial class SelectMigrationPopupViewModel : GenericPopupViewModel
{
    public partial Action? OnClickGameCenterButton { get; set; }
    public partial Action? OnClickPassCodeButton { get; set; }
}
