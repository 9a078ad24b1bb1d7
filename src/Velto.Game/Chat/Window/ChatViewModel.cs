namespace Velto;

/// <summary>The chat window, which slides over whatever screen is open.</summary>
[Family(Loader = "Chat", Order = 0)]
public partial class ChatViewModel : ViewModel
{
    [Bound]
    public partial ChatTabType ChatTabType { get; set; }

    [Bound]
    public partial bool IsOpen { get; set; }
    public partial GuildChatViewModel? GuildChatVM { get; set; }

    /// <summary>Whose talk is open, and hears what is said; at most one of the two.</summary>
    public ChatGroupSelectData? CurrentGroupData => ChatGroupChat?.ChatGroupChatData is { } group ? new(group) : null;

    /// <inheritdoc cref="CurrentGroupData"/>
    public ChatWhisperSelectData? CurrentWhisperData => ChatWhisperChat?.ChatWhisperChatData is { } partner ? new(partner) : null;

    // Pages over the tabs.
    [Bound]
    public partial ChatGroupMemberViewModel? ChatGroupMember { get; set; }

    [Bound]
    public partial ChatGroupInviteViewModel? ChatGroupInvite { get; set; }

    [Bound]
    public partial ChatGroupChatViewModel? ChatGroupChat { get; set; }

    [Bound]
    public partial ChatWhisperChatViewModel? ChatWhisperChat { get; set; }

    /// <summary>Unread messages by tab.</summary>
    [Bound]
    public partial Dictionary<ChatTabType, int>? NotiDic { get; set; }

    /// <summary>Who has just spoken waits a moment.</summary>
    [Bound]
    public partial bool IsSendWaiting { get; set; }

    /// <summary>What the player has written and nobody has heard.</summary>
    [Bound]
    public partial string? UnsentText { get; set; }

    [Bound]
    public partial List<IUserPhraseData>? ChatPhraseList { get; set; }

    [Bound]
    public partial List<string>? NormalStampList { get; set; }

    [Bound]
    public partial List<UserChatGroupData>? GroupList { get; set; }

    [Command]
    public partial void ExecuteSendText(string arg);

    [Command]
    public partial void ExecuteSendStamp(string arg);

    [Command]
    public partial void ExecuteSendHelp(string arg);

    [Command]
    public partial void ExecuteSendInvite(string arg);

    [Command]
    public partial void ExecuteChatBackToPreviousView();

    [Command]
    public partial void ExecuteCloseChat();

    [Command]
    public partial void ExecuteChangeTab(ChatTabType arg);
}
