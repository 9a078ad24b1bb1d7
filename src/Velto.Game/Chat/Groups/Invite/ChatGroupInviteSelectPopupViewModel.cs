namespace Velto;

/// <summary>Whom to invite to a group: everybody who reads the public chat, or friends.</summary>
[Family(Loader = "Chat", Order = 4)]
public partial class ChatGroupInviteSelectPopupViewModel : GenericPopupViewModel
{
    public const int SendToAll = 1,
        SendToFriends = 2;

    /// <summary>0 without a choice.</summary>
    public partial int ButtonIndex { get; set; }

    [Command]
    public partial void ExecuteSelectSendAll();

    [Command]
    public partial void ExecuteSelectSendFriend();
}
