namespace Velto;

/// <summary>Asks for the name of a new group.</summary>
[Family(Loader = "Chat", Order = 2)]
public partial class ChatGroupMakePopupViewModel : GenericPopupViewModel
{
    public partial string? GroupName { get; set; }
    public partial bool IsConfirm { get; set; }
}
