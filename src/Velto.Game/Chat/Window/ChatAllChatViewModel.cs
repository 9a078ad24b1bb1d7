namespace Velto;

/// <summary>What everybody says.</summary>
[Family(Loader = "Chat", Order = 5)]
public partial class ChatAllChatViewModel : ViewModel
{
    [Bound]
    public partial bool IsOpen { get; set; }

    [Bound]
    public partial string? Topic { get; set; }

    [Bound]
    public partial ChatMessageList? Messages { get; set; }
}
