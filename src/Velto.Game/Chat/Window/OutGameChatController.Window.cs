namespace Velto;

public partial class OutGameChatController
{
    void OutGameChatEventHandler(OutGameChatEvent request)
    {
        if (!request.IsChatButton)
        {
            ChatVM.IsOpen = false;
            return;
        }
        ChatVM.IsOpen = !ChatVM.IsOpen;
        GuildChatVM.IsJoinGuild = IsJoinGuild();
        ChatVM.ChatTabType = request.TabType;
        UpdateChatNotification();
        if (ChatVM.IsOpen)
            Publish(new QuestShortcutEvent { type = ModalBehaviourType.CLOSE });
    }

    void PhraseChangeEventHandler(PhraseChangeEvent change) => ChatVM.ChatPhraseList = change.Phrases;

    void ChangeTab(ChangeTabCommand cmd) => ShowTab(cmd.Argument);

    void ShowTab(ChatTabType tab)
    {
        if (tab == ChatTabType.GUILD)
            GuildChatVM.IsJoinGuild = IsJoinGuild();
        ChatVM.ChatTabType = tab;
    }

    void ChatTabTypeChanged()
    {
        if (!ChatVM.IsOpen)
            return;
        HelpRequestChatVM.IsOpen = ChatVM.ChatTabType == ChatTabType.HELP;
        switch (ChatVM.ChatTabType)
        {
            case ChatTabType.All:
                ShowPublicChat();
                break;
            case ChatTabType.GROUP:
                Run(ShowGroupChatList());
                break;
            case ChatTabType.PRIVATE:
                Run(ShowPrivateChatList());
                break;
            case ChatTabType.GUILD:
                ShowGuildChat();
                break;
            case ChatTabType.HELP:
                ShowHelpChat();
                break;
        }
    }

    void ShowPublicChat()
    {
        OutGameChatWork.SubscribePublicTopic();
        UpdateChatAllVM();
    }

    void ShowGuildChat()
    {
        OutGameChatWork.UnsubscribePubilcTopic();
        UpdateGuildChatVM();
    }

    void ShowHelpChat()
    {
        OutGameChatWork.UnsubscribePubilcTopic();
        UpdateHelpRequestChatVM();
    }

    void CloseChat(CloseChatCommand cmd) => ChatVM.IsOpen = false;

    // Whoever closed it: its own button, the bars, the back key.
    void IsOpenChanged(bool isOpen)
    {
        if (!isOpen && ChatVM.IsOpenProperty.Previous)
            OnChatClose();
        // Who opens it wants to read what is new, wherever he stopped the last time.
        if (isOpen && !ChatVM.IsOpenProperty.Previous)
            ChatAllVM.Messages = GuildChatVM.Messages = HelpRequestChatVM.Messages = null;
    }

    void OnChatClose()
    {
        ChatVM.ChatWhisperChat = null;
        ChatVM.ChatGroupChat = null;
        ChatVM.ChatGroupMember = null;
        ChatVM.ChatGroupInvite = null;
        HelpRequestChatVM.IsOpen = false;
        OutGameChatWork.UnsubscribePubilcTopic();
        OutGameChatWork.SaveChatLastReadMessageInfo();
        GCCollect("[OutGameChatController:OnChatClose]");
    }
}
