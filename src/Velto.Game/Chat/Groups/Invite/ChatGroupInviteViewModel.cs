namespace Velto;

/// <summary>Which friends to invite to a chat group.</summary>
[Family(Loader = "Chat", Order = 11)]
public partial class ChatGroupInviteViewModel : ViewModel
{
    [Bound]
    public partial ChatGroupInviteData? GroupInviteData { get; set; }

    [Command(Published = true)]
    public partial void ExecuteInviteToGroup(ChatGroupInviteData arg);

    [Command(Published = true)]
    public partial void ExecuteBackFromGroupInvite();

    [Command]
    public partial void ExecuteShowProfilePopup(string arg);
}
