using Velto.Generated;

namespace Velto;

/// <summary>Fills the chat window from the chat's Work, and does what the player wants there.</summary>
/// <remarks>The Work connects and subscribes by itself. Further files: Window, Whispers, Sending, Help, Groups, Invitations.</remarks>
public partial class OutGameChatController : BaseOutGameController
{
    const float UNREAD_INTERVAL = 30;

    static OutGameChatWork OutGameChatWork => OutGameChatWork.Instance;
    ChatViewModel ChatVM => GetViewModel<ChatViewModel>()!;
    ChatAllChatViewModel ChatAllVM => GetViewModel<ChatAllChatViewModel>()!;
    ChatGroupMainViewModel GroupMainVM => GetViewModel<ChatGroupMainViewModel>()!;
    ChatWhisperMainViewModel WhisperMainVM => GetViewModel<ChatWhisperMainViewModel>()!;
    GuildChatViewModel GuildChatVM => GetViewModel<GuildChatViewModel>()!;
    ChatHelpRequestChatViewModel HelpRequestChatVM => GetViewModel<ChatHelpRequestChatViewModel>()!;

    protected override void OnLoadedOutGameScene(OutGameSceneSettings? settings)
    {
        OnEvent<OutGameChatEvent>().Subscribe(OutGameChatEventHandler).EndWith(this);
        OnEvent<StartWhisperEvent>().Subscribe(StartWhisperEventHandler).EndWith(this);
        OnEvent<JoinQuestEvent>().Subscribe(JoinQuestEventHandler).EndWith(this);
        OnEvent<JoinChatGroupCommand>().Subscribe(JoinChatGroupCommandHandler).EndWith(this);
        OnEvent<JoinQuestCommand>().Subscribe(JoinQuestCommandHandler).EndWith(this);
        OnEvent<ChatShowProfileCommand>().Subscribe(ChatShowProfileCommandHandler).EndWith(this);
        OnEvent<FriendUpdateEvent>().Subscribe(_ => UpdateChatNotification()).EndWith(this); // what a blocked player has said is gone
        OnEvent<PhraseChangeEvent>().Subscribe(PhraseChangeEventHandler).EndWith(this);
        ChatVM.ChangeTab.Subscribe(ChangeTab).EndWith(this);
        ChatVM.ChatTabTypeProperty.Subscribe(_ => ChatTabTypeChanged()).EndWith(this);
        ChatVM.IsOpenProperty.Subscribe(IsOpenChanged).EndWith(this);
        ChatVM.SendText.Subscribe(SendText).EndWith(this);
        ChatVM.SendStamp.Subscribe(SendStamp).EndWith(this);
        ChatVM.SendInvite.Subscribe(SendInvite).EndWith(this);
        ChatVM.CloseChat.Subscribe(CloseChat).EndWith(this);
        WhisperMainVM.SelectWhisperRoom.Subscribe(SelectWhisperRoomCommandHandler).EndWith(this);
        SubscribeGroups();
        ChatVM.GuildChatVM = GuildChatVM;
        Open();
    }

    /// <summary>From now on the chat is connected, for as long as the menus are there.</summary>
    public void Open()
    {
        var work = new SceneObject("Chat", Object).Add<OutGameChatWork>();
        work.OnPublishPublicTopic += OnPublishPublicTopicHandler;
        work.OnPublishGroupTopic += OnPublishGroupTopicHandler;
        work.OnPublishHelpTopic += OnPublishHelpTopicHandler;
        work.OnPublishGuildTopic += OnPublishGuildTopicHandler;
        work.OnWhisper += OnWhisperHandler;
        work.OnDisconnect += OnDisconnectHandler;
        Run(FillWhenReady(work));
    }

    async Routine FillWhenReady(OutGameChatWork work)
    {
        await Wait.Until(() => work.IsInitialized);
        ChatVM.ChatPhraseList = OutGameChatWork.PhraseData;
        ChatVM.NormalStampList = work.NormalStampIds;
        ChatVM.GroupList = work.GetGroupList();
        ChatTabTypeChanged(); // he may have been quicker
        await UpdateUnReadMessageCount();
    }

    static void OnDisconnectHandler() => Log.Info("[OutGameChatController] OnDisconnect");

    // Calls for help go stale by themselves.
    async Routine UpdateUnReadMessageCount()
    {
        while (true)
        {
            await Wait.Until(OutGameChatWork.CanChat);
            OutGameChatWork.UpdateUnreadCount();
            UpdateChatNotification();
            await Wait.Seconds(UNREAD_INTERVAL);
        }
    }

    void UpdateChatNotification()
    {
        ChatVM.NotiDic = OutGameChatWork.UnReadCountByChatTab;
        Publish(new FooterChatIconNotiEvent { Notification = OutGameChatWork.UnReadCountByChatTab });
    }

    bool IsJoinGuild() => !string.IsNullOrEmpty(OutGameChatWork.GetUserGuildId());

    /// <summary>Waits for a call of the Work under the connecting sign, through all retries. False when it has failed for good.</summary>
    /// <param name="ask">Begins the call, and reports its end with the error or null.</param>
    Routine<bool> Call(Func<Action<ErrorData?>, Routine> ask) =>
        Call((done, fail) => ControllerCalls.Begin(routine => Run(routine), ask, done, fail));

    /// <summary>The same for a call that brings something.</summary>
    async Routine<(bool IsAnswered, T? Answer)> Ask<T>(Func<Action<T?, ErrorData?>, Routine> ask)
    {
        T? answer = default;
        var isAnswered = await Call(told =>
            ask(
                (brought, error) =>
                {
                    answer = brought;
                    told(error);
                }
            )
        );
        return (isAnswered, answer);
    }

    /// <summary>The same for a call that only tells of its failure.</summary>
    Routine<bool> Change(Func<OnFail, Routine> ask)
    {
        return Call(Tell);

        async Routine Tell(Action<ErrorData?> told)
        {
            var isOver = false;
            await ask(error =>
            {
                told(error);
                isOver = !error.WillRetry;
            });
            if (!isOver)
                told(null);
        }
    }

    // ---- hearing

    void OnPublishPublicTopicHandler(ChatMessageData message)
    {
        if (ChatVM.IsOpen)
            UpdateChatAllVM();
    }

    void OnPublishGroupTopicHandler(ChatMessageData message)
    {
        if (message.Topic == ChatVM.CurrentGroupData?.GroupId)
            UpdateChatGroupChatVM();
        UpdateChatNotification();
    }

    void OnPublishHelpTopicHandler(ChatMessageData message)
    {
        if (ChatVM.IsOpen)
            UpdateHelpRequestChatVM();
        UpdateChatNotification();
    }

    void OnPublishGuildTopicHandler(ChatMessageData message)
    {
        if (ChatVM is { IsOpen: true, ChatTabType: ChatTabType.GUILD })
            UpdateGuildChatVM();
        UpdateChatNotification();
    }

    void OnWhisperHandler(ChatMessageData message)
    {
        if (message.WhisperTopic == ChatVM.CurrentWhisperData?.whisperTopic)
            UpdateChatWhisperChatVM();
        else if (ChatVM is { IsOpen: true, ChatTabType: ChatTabType.PRIVATE })
            ShowWhisperRooms();
        UpdateChatNotification();
    }

    // ---- showing; what is shown counts as read

    void UpdateChatAllVM()
    {
        if (ChatVM.ChatTabType == ChatTabType.All && OutGameChatWork.GetPublicTopicMessages() is { } messages)
            ChatAllVM.Messages = messages;
    }

    void UpdateChatGroupChatVM()
    {
        if (
            ChatVM.ChatGroupChat is not { ChatGroupChatData: { } group } talk
            || OutGameChatWork.GetGroupTopicMessages(group.GroupId, true) is not { } messages
        )
            return;
        talk.Messages = messages;
        UpdateChatNotification();
    }

    void UpdateHelpRequestChatVM()
    {
        if (!HelpRequestChatVM.IsOpen || OutGameChatWork.GetHelpTopicMessages() is not { } messages)
            return;
        HelpRequestChatVM.Messages = messages;
        UpdateChatNotification();
    }

    void UpdateChatWhisperChatVM()
    {
        if (ChatVM.ChatWhisperChat is not { ChatWhisperChatData: { } room } talk)
            return;
        talk.Messages = OutGameChatWork.GetWhisperMessages(room.whisperTopic);
        UpdateChatNotification();
    }

    void UpdateGuildChatVM()
    {
        GuildChatVM.IsJoinGuild = IsJoinGuild();
        GuildChatVM.Messages = OutGameChatWork.GetGuildTopicMessages(OutGameChatWork.GetUserGuildId());
        UpdateChatNotification();
    }
}
