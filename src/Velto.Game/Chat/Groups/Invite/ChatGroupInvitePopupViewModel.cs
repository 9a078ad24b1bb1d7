namespace Velto;

/// <summary>Asks for the words of an invitation.</summary>
[Family(Loader = "Chat", Order = 3)]
public partial class ChatGroupInvitePopupViewModel : GenericPopupViewModel
{
    public partial UserChatGroupData? GroupData { get; set; }

    /// <summary>None when the player has written nothing.</summary>
    public partial string? Message { get; set; }
    public partial bool IsConfirm { get; set; }
}
