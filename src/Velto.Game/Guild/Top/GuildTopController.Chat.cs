namespace Velto;

public partial class GuildTopController
{
    static OutGameChatWork Chat => OutGameChatWork.Instance;

    /// <summary>Kept from one visit to the next.</summary>
    readonly SentTextData _preSendData = new();
    string? _guildId;
    Routine? _following;
    IDisposable? _chatWindow;

    protected override async Routine OnStartContent()
    {
        _guildId = GuildDataManager.GetUserGuildId();
        // The chat's window covers the hall: what is said behind it is marked there.
        _chatWindow = GetViewModel<ChatViewModel>()!.IsOpenProperty.Bind(isOpen => Chat.SetDisableGuildUnreadCount(_guildId, !isOpen));
        Chat.OnPublishGuildTopic += OnPublishGuildTopic;
        Chat.OnPublishHelpTopic += OnPublishHelpTopic;
        _following = StartRoutine(FollowGuild());
    }

    // The player may have left the guild by now.
    protected override async Routine OnUnloadContent()
    {
        _following?.Stop();
        _chatWindow?.Dispose();
        if (Chat.Live is null)
            return;
        Chat.OnPublishGuildTopic -= OnPublishGuildTopic;
        Chat.OnPublishHelpTopic -= OnPublishHelpTopic;
        Chat.SetDisableGuildUnreadCount(_guildId, false);
    }

    // ---- what the player says

    protected override void GuildChatSendText(GuildTopViewModel viewModel, string text)
    {
        if (IsSendSameWordInterval(text))
        {
            viewModel.UnsentText = text;
            ShowSimplePopup(
                "",
                I18nHelper.Get("CHAT_SEND_SAME_WORD_IN_INTERVAL"),
                SimplePopupType.SIMPLE_CAUTION,
                PopupFooterButtonType.CLOSE,
                null
            );
        }
        else if (GuildDataManager.GetUserGuildId() is { } guild)
            StartRoutine(SendText(viewModel, guild, text));
        else
            TellSentAway();
    }

    async Routine SendText(GuildTopViewModel top, string guild, string text)
    {
        if (!await CheckPublishRequest(Chat.SendGuildMessage(guild, text)))
        {
            top.UnsentText = text;
            return;
        }
        _preSendData.Time = DateUtils.UtcNowDateTime();
        _preSendData.Text = text;
    }

    bool IsSendSameWordInterval(string word) =>
        !string.IsNullOrEmpty(_preSendData.Text)
        && word == _preSendData.Text
        && DateUtils.UtcNowDateTime() <= _preSendData.Time.AddSeconds(VeltoConfig.CHAT_SEND_SAME_WORD_INTERVAL_SEC);

    protected override void GuildChatSendStamp(GuildTopViewModel viewModel, string stampId)
    {
        if (GuildDataManager.GetUserGuildId() is { } guild)
            StartRoutine(CheckPublishRequest(Chat.SendGuildStamp(guild, stampId)));
        else
            TellSentAway();
    }

    /// <summary>Waits for the answer; when nobody has heard it, the player reads why.</summary>
    async Routine<bool> CheckPublishRequest(IPublishRequest request)
    {
        await this.WaitConnecting(() => request.IsDone);
        if (request.ErrorCode == "FAILURE_TOPIC_RULE_NOT_FOUND")
            TellSentAway();
        else if (request.IsError)
            ShowNoTitlePopup(I18nHelper.Get("CHAT_" + request.ErrorCode) ?? I18nHelper.Get("CHAT_ERROR_UNKNOWN"));
        return request.IsSuccess;
    }

    protected override void GuildChatJoinQuest(GuildTopViewModel viewModel, ChatMessageData message) =>
        Publish(new JoinQuestEvent { messagaData = message });

    // ---- what is heard

    void OnPublishGuildTopic(ChatMessageData message)
    {
        if (!OutGameChatWork.IsPastMessage(message))
            StartRoutine(Hear(message));
    }

    // Friends and groups call there as well.
    void OnPublishHelpTopic(ChatMessageData message)
    {
        if (message.MessageType == ChatMessageType.HELP_GUILD)
            StartRoutine(Hear(message));
    }

    /// <summary>In the hall, when he looks at it again. Whoever isn't known there has joined since the page had its data.</summary>
    async Routine Hear(ChatMessageData message)
    {
        await Wait.Until(() => IsAtRest);
        var isTooLate = ChatMessageList.IsHelpMessage(message) && OutGameChatWork.IsPastMessage(message);
        if (isTooLate || GetViewModel<GuildTopViewModel>() is not { } top)
            return;
        var isKnown =
            message.IsSelf || ContentData is GuildTopData data && data.memberList.Exists(member => member.UserId == message.UserId);
        if (!isKnown && !await FetchAnew())
            return;
        top.GuildChatMessageData.Add(message);
        top.GuildChatMessageData.Remove(message);
    }

    sealed class SentTextData
    {
        public DateTime Time;
        public string? Text;
    }
}
