namespace Velto;

/// <summary>Tells the rest of the game what was tapped on a board.</summary>
[Family(Loader = "Chat", Order = 14)]
public partial class ChatBoardViewModel : ViewModel
{
    [Command(Published = true)]
    public partial void ExecuteJoinChatGroup(ChatMessageData arg);

    [Command(Published = true)]
    public partial void ExecuteJoinQuest(ChatMessageData arg);

    [Command(Published = true)]
    public partial void ExecuteChatShowProfile(ChatMessageData arg);
}
