namespace Velto;

/// <summary>Asks a new player for a name.</summary>
[Family(Loader = "Popup", Order = 9)]
public partial class NameInputPopupViewModel : GenericPopupViewModel
{
    [Bound]
    public partial string? Name { get; set; }

    [Command]
    public partial void ExecuteEditName(string arg);
}
