using Velto.Generated;

namespace Velto;

public partial class OutGameChatController
{
    public const float SEND_INTERVAL_SEC = 5,
        SEND_SAME_WORD_INTERVAL_SEC = 10;

    sealed record SentTextData(DateTime Time, string Text);

    SentTextData? _preSendData;

    void SendText(SendTextCommand cmd) => Run(SendOrReturn(cmd.Argument));

    void SendStamp(SendStampCommand cmd) => Run(_SendStamp(cmd.Argument));

    void SendInvite(SendInviteCommand cmd) => Run(_SendInvite(cmd.Argument));

    async Routine SendOrReturn(string text)
    {
        if (!await _SendText(text))
            ChatVM.UnsentText = text;
    }

    async Routine<bool> _SendText(string text)
    {
        if (ChatVM.IsSendWaiting)
            return false;
        if (IsSendSameWordInterval(text))
        {
            ShowSameWordIntervalErrorPopup();
            return false;
        }
        var isSent = await Send(
            OutGameChatWork.SendPublicMessage,
            OutGameChatWork.SendGroupMessage,
            OutGameChatWork.SendWhisperMessage,
            OutGameChatWork.SendGuildMessage,
            text
        );
        if (isSent)
            _preSendData = new(DateUtils.UtcNowDateTime(), text);
        return isSent;
    }

    async Routine _SendStamp(string stampId)
    {
        if (!ChatVM.IsSendWaiting)
            await Send(
                OutGameChatWork.SendPublicStamp,
                OutGameChatWork.SendGroupStamp,
                OutGameChatWork.SendWhisperStamp,
                OutGameChatWork.SendGuildStamp,
                stampId
            );
    }

    /// <summary>To the talk that is open, else to that of the tab. False when nobody has heard it.</summary>
    async Routine<bool> Send(
        Func<string, IRequest> toAll,
        Func<string, string, IRequest> toGroup,
        Func<string, string, IRequest> toPartner,
        Func<string, string, IRequest> toGuild,
        string what
    )
    {
        var request =
            ChatVM.CurrentWhisperData is { } partner ? toPartner(partner.whisperTopic, what)
            : ChatVM.CurrentGroupData is { } group ? toGroup(group.GroupId, what)
            : ChatVM.ChatTabType == ChatTabType.All ? toAll(what)
            : ChatVM.ChatTabType == ChatTabType.GUILD && OutGameChatWork.GetUserGuildId() is { Length: > 0 } guild ? toGuild(guild, what)
            : null;
        if (request is null)
        {
            // His guild has sent him away. All other talks are closed with their pages.
            ShowErrorPopup("", I18nHelper.Get("GUILD_UPDATE_NOT_BELONG"), null, isCaution: false);
            ShowTab(ChatTabType.GUILD);
            return false;
        }
        ChatVM.IsSendWaiting = true;
        if (await Arrives(request))
        {
            Run(WaitSendInterval());
            return true;
        }
        ChatVM.IsSendWaiting = false;
        if (request.ErrorCode == "FAILURE_TOPIC_RULE_NOT_FOUND" && ChatVM is { ChatTabType: ChatTabType.GUILD, CurrentWhisperData: null })
            await LookForGuild();
        return false;
    }

    /// <summary>It has sent him away since he last looked, and its page must not go on as if he belonged there.</summary>
    async Routine LookForGuild()
    {
        if (await Call((done, fail) => WorkManager.GuildWork.ExecuteGetUserGuild(_ => done(), fail, OnMissionComplete)))
            ShowTab(ChatTabType.GUILD);
    }

    async Routine<bool> Arrives(IRequest request)
    {
        await this.WaitConnecting(() => request.IsDone);
        if (request.IsError)
            ShowSendMessageErrorPopup(request.ErrorCode ?? "ERROR_UNKNOWN");
        return request.IsSuccess;
    }

    async Routine WaitSendInterval()
    {
        await Wait.Seconds(SEND_INTERVAL_SEC);
        ChatVM.IsSendWaiting = false;
    }

    bool IsSendSameWordInterval(string word) =>
        _preSendData is { } sent && sent.Text == word && DateUtils.UtcNowDateTime() <= sent.Time.AddSeconds(SEND_SAME_WORD_INTERVAL_SEC);

    /// <summary>Invites those who read here to one of the player's groups.</summary>
    async Routine _SendInvite(string groupId)
    {
        var partner = ChatVM.CurrentWhisperData?.whisperTopic;
        var topic = ChatVM.CurrentGroupData?.GroupId;
        if (groupId == (partner ?? topic))
        {
            ShowErrorPopup("", I18nHelper.Get("CHAT_INVITE_SAME_GROUP"), null, isCaution: true);
            return;
        }
        if (
            !await Call(told => OutGameChatWork.ExecuteGetGroupInfo(groupId, told, OnMissionComplete))
            || OutGameChatWork.GetGroupInfo(groupId) is not { } found
        )
            return;
        var group = new ChatGroupSelectData(found);
        var text = I18nHelper.Get("CHAT_GROUP_INVITE_EMPTY");
        await Arrives(
            partner is not null ? OutGameChatWork.SendGroupInviteToWhisper(partner, text, group)
            : topic is not null ? OutGameChatWork.SendGroupInvite(topic, text, group)
            : OutGameChatWork.SendGroupInviteToPublic(text, group)
        );
    }

    // ---- what went wrong

    void ShowSameWordIntervalErrorPopup() => ShowErrorPopup(null, I18nHelper.Get("CHAT_SEND_SAME_WORD_IN_INTERVAL"), null, isCaution: true);

    void ShowSendMessageErrorPopup(string errorCode) =>
        ShowErrorPopup("", I18nHelper.Get("CHAT_" + errorCode) ?? I18nHelper.Get("CHAT_ERROR_UNKNOWN"), null, isCaution: false);

    void ShowErrorPopup(string? title, string? body, Action? complete, bool isCaution) =>
        PublishSimplePopup(
            (_, data) =>
            {
                data.Title = title;
                data.BodyText = body;
                data.ButtonType = PopupFooterButtonType.CLOSE;
                data.SimplePopupType = isCaution ? SimplePopupType.SIMPLE_CAUTION : SimplePopupType.SIMPLE_TITLE;
            },
            onClose: _ => complete?.Invoke()
        );
}
