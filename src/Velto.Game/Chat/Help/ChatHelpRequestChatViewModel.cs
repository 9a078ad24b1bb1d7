namespace Velto;

/// <summary>Who calls the player for help.</summary>
[Family(Loader = "Chat", Order = 8)]
public partial class ChatHelpRequestChatViewModel : ViewModel
{
    /// <summary>Its tab is the open one.</summary>
    [Bound]
    public partial bool IsOpen { get; set; }

    [Bound]
    public partial string? Topic { get; set; }

    [Bound]
    public partial ChatMessageList? Messages { get; set; }
}
