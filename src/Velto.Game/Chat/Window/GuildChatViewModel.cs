namespace Velto;

/// <summary>What the player's guild says.</summary>
[Family(Loader = "Chat", Order = 9)]
public partial class GuildChatViewModel : ViewModel
{
    [Bound]
    public partial bool IsOpen { get; set; }

    [Bound]
    public partial bool IsJoinGuild { get; set; }

    [Bound]
    public partial ChatMessageList? Messages { get; set; }
}
