namespace Velto;

/// <summary>A chat group's talk.</summary>
[Family(Loader = "Chat", Order = 12)]
public partial class ChatGroupChatViewModel : ViewModel
{
    [Bound]
    public partial ChatGroupChatData? ChatGroupChatData { get; set; }

    [Bound]
    public partial ChatMessageList? Messages { get; set; }

    [Command(Published = true)]
    public partial void ExecuteChangeGroupName(string arg);

    [Command(Published = true)]
    public partial void ExecuteShowGroupMenuPopup(string arg);

    [Command(Published = true)]
    public partial void ExecuteBackToGroupMain();
}
