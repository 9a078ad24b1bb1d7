namespace Velto;

/// <summary>The guild's own page.</summary>
[Family(Loader = "Guild", Order = 5)]
public partial class GuildTopViewModel : GuildContentViewModel
{
    /// <summary>What members say just now: each message is there only while the view hears of it.</summary>
    [Bound]
    public partial ObservableList<ChatMessageData> GuildChatMessageData { get; }

    /// <inheritdoc cref="ChatViewModel.UnsentText"/>
    [Bound]
    public partial string? UnsentText { get; set; }

    [Command]
    public partial void ExecuteGuildLeave();

    [Command]
    public partial void ExecuteGuildUpdate();

    [Command]
    public partial void ExecuteGuildXBoostEdit();

    [Command]
    public partial void ExecuteGuildChatSendText(string arg);

    [Command]
    public partial void ExecuteGuildChatSendStamp(string arg);

    [Command]
    public partial void ExecuteGuildChatJoinQuest(ChatMessageData arg);
}
