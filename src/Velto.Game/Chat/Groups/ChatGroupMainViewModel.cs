namespace Velto;

/// <summary>The player's chat groups.</summary>
[Family(Loader = "Chat", Order = 6)]
public partial class ChatGroupMainViewModel : ViewModel
{
    [Bound]
    public partial ChatGroupMainData? ChatGroupMainData { get; set; }

    [Command]
    public partial void ExecuteCreateGroup();

    [Command]
    public partial void ExecuteSelectChatGroup(string arg);
}
