namespace Velto;

// The Work connects and subscribes by itself, as often as it takes. Here the panel is told when it can be used.
public abstract partial class BaseBattleController
{
    protected Action? _removeChatEvent;
    Routine? _openChatRoutine;
    Routine? _subscribeBattleTopicRoutine;

    /// <summary>It connects as soon as it exists, so a battle alone never asks for it.</summary>
    public InGameChatWork InGameChatWork => field = field.Live ?? new SceneObject("Chat", Object).Add<InGameChatWork>();

    public void OpenChat()
    {
        if (_openChatRoutine is not { IsEnded: false })
            _openChatRoutine = Run(_OpenChat());
    }

    async Routine _OpenChat()
    {
        Log.Info("[OpenChat]START Open");
        var work = InGameChatWork;
        await Wait.Until(() => work.IsInitialized);
        if (_removeChatEvent is null)
        {
            if (VMHelper.ChatVM is { } panel)
                await SetupChatPanel(panel);
            ListenToChat(work);
        }
        await Wait.Until(work.CanChat);
        // After a battle those who are in its talk may go on, but nobody is let in any more.
        if (_isEnding)
            return;
        SubscribeBattleTopic();
        VMHelper.ChatVM?.IsEnable = true;
        Log.Info("[OpenChat] Success");
    }

    async Routine SetupChatPanel(BattleChatViewModel panel)
    {
        foreach (var stampId in InGameChatWork.BattleStampIds)
            await WaitUntilExecuteVMCommand(() => panel.BattleStamps.Add(stampId), panel.BattleStampLoaded);
        panel.PhraseList = [.. InGameChatWork.PhraseData.Take(InGameChat.PHRASE_COUNT).Select(static phrase => phrase.Text)];
        panel.BattleStamps.RemoveAll();
        panel.SendBattleStamp.Subscribe(send => SendBattleStamp(send.Argument)).EndWith(this);
        panel.SendPhrase.Subscribe(send => SendBattlePhrase(send.Argument)).EndWith(this);
    }

    void ListenToChat(InGameChatWork work)
    {
        work.OnPublishBattleTopic += OnPublishChat;
        work.OnDisconnect += OnDisconnectChatHandler;
        _removeChatEvent = () =>
        {
            work.OnPublishBattleTopic -= OnPublishChat;
            work.OnDisconnect -= OnDisconnectChatHandler;
        };
    }

    public void SubscribeBattleTopic()
    {
        if (_subscribeBattleTopicRoutine is not { IsEnded: false })
            _subscribeBattleTopicRoutine = Run(_SubscribeBattleTopic());
    }

    async Routine _SubscribeBattleTopic()
    {
        // Not the id that he was called with: the topic is only for those whom the server has let in.
        await Wait.Until(() => _isLetIn);
        InGameChatWork.SubscribeBattleTopic(BattleWork.BattleId);
    }

    public void SendBattleStamp(string stampId) => Talk(() => InGameChatWork.SendBattleStamp(stampId));

    public void SendBattlePhrase(string phrase) => Talk(() => InGameChatWork.SendBattlePhrase(phrase));

    void Talk(Func<IPublishRequest> publish)
    {
        if (string.IsNullOrEmpty(BattleWork.BattleId))
            return;
        publish();
        BattleWork.SetTalk();
    }

    public virtual void OnPublishChat(ChatMessageData data)
    {
        var shown = VMHelper.ChatVM?.OnPublishBattleMessageData;
        shown?.Add(data);
        shown?.Remove(data);
    }

    public void OnDisconnectChatHandler()
    {
        VMHelper.ChatVM?.IsEnable = false;
        InGameChatWork.UnsubscribeBattleTopic();
        OpenChat();
    }
}
