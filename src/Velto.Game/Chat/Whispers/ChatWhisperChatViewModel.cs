namespace Velto;

/// <summary>A talk with one other player.</summary>
[Family(Loader = "Chat", Order = 13)]
public partial class ChatWhisperChatViewModel : ViewModel
{
    [Bound]
    public partial ChatWhisperChatData? ChatWhisperChatData { get; set; }

    [Bound]
    public partial ChatMessageList? Messages { get; set; }

    [Command(Published = true)]
    public partial void ExecuteBackToChatWhisperMain();
}
