namespace Velto;

/// <summary>Keeps the footer's selected button, chat counts and ticket mark up to date.</summary>
public class FooterController : FooterControllerBase
{
    // Kept for a footer that is created later.
    OutGameContentsType _currentContentsType = OutGameContentsType.None;
    Routine? _helpModeResetTimeRoutine;

    public FooterViewModel? Footer => FooterViewModelManager.Last;

    public override void Setup()
    {
        base.Setup();
        OnEvent<ContentChangeEvent>().Subscribe(FooterContentChangeEventHandler);
        OnEvent<HideFooterEvent>().Subscribe(HideFooterEventHandler);
        OnEvent<FooterChatIconNotiEvent>().Subscribe(FooterChatIconNotiEventHandler);
        OnEvent<OutGameEnterEvent>().Subscribe(OutGameEnterEvent);
    }

    protected override void InitializeFooter(FooterViewModel viewModel)
    {
        base.InitializeFooter(viewModel);
        if (_currentContentsType != OutGameContentsType.None)
            viewModel.CurrentContent = _currentContentsType;
    }

    void FooterContentChangeEventHandler(ContentChangeEvent contentChange)
    {
        _currentContentsType = contentChange.content;
        Footer?.CurrentContent = contentChange.content;
    }

    void HideFooterEventHandler(HideFooterEvent footer) => Footer?.IsHide = footer.IsHide;

    void FooterChatIconNotiEventHandler(FooterChatIconNotiEvent data) => OptimizeChatIconData(data.Notification);

    void OutGameEnterEvent(OutGameEnterEvent e)
    {
        // Not before the data managers: they must have heard of a new ticket when it is counted.
        ServiceContainer.VeltoUserDataManager.OnUserGetItemResponseDtoChanged -= OnUserGetItemResponseDtoChanged;
        ServiceContainer.VeltoUserDataManager.OnUserGetItemResponseDtoChanged += OnUserGetItemResponseDtoChanged;
        Footer?.IsActiveNoti = WorkManager.GachaWork.GetGachaLocalDataOrDefault().IsActiveFooterNoti;
        OnUserGetItemResponseDtoChanged(); // a battle has no footer, and may have brought some
    }

    /// <summary>More tickets than were last seen light the mark on the button for draws.</summary>
    void OnUserGetItemResponseDtoChanged()
    {
        if (Footer is not { } footer)
            return;
        var tickets = WorkManager.GachaTopWork.GetNumAvailableTickets();
        if (WorkManager.GachaWork.GetGachaLocalDataOrDefault().NumSpecialTickets < tickets)
            footer.IsActiveNoti = true;
        WorkManager.GachaWork.SaveGachaSpecialTicketData(tickets, footer.IsActiveNoti);
    }

    protected override void FooterButtonClicked(FooterViewModel viewModel, OutGameContentsType type)
    {
        Publish(new OutGameChatEvent { IsChatButton = false });
        if (type == OutGameContentsType.Map && !IsTutorial())
        {
            Publish(new QuestShortcutEvent { type = ModalBehaviourType.TOGGLE });
            return;
        }
        Publish(new QuestShortcutEvent { type = ModalBehaviourType.CLOSE });
        Publish(new ContentChangeEvent { state = ContentChangeState.START, content = type });
    }

    protected override void ChatButtonClicked(FooterViewModel viewModel) =>
        Publish(
            new OutGameChatEvent
            {
                IsChatButton = true,
                TabType =
                    Footer?.ChatIconData is { Type: ChatFooterIconType.HELP } ? ChatTabType.HELP
                    : _currentContentsType == OutGameContentsType.Guild ? ChatTabType.GUILD
                    : ChatTabType.All,
            }
        );

    static bool IsTutorial() => TutorialView.Instance is { } guide && (guide.IsForceTutorial() || guide.IsTutorialShowing());

    void OptimizeChatIconData(Dictionary<ChatTabType, int>? notification)
    {
        if (Footer is not { } footer)
            return;
        var data = new ChatFooterIconData
        {
            Type = ChatFooterIconType.NORMAL,
            NormalNotiCount = Unread(ChatTabType.PRIVATE) + Unread(ChatTabType.GROUP) + Unread(ChatTabType.GUILD),
            HelpNotiCount = Unread(ChatTabType.HELP),
        };
        if (data.HelpNotiCount > 0)
        {
            data.Type = ChatFooterIconType.HELP;
            StartResetNormalModeTimer();
        }
        footer.ChatIconData = data;

        int Unread(ChatTabType tab) => notification?.GetValueOrDefault(tab) ?? 0;
    }

    // For the whole run: the request for help goes stale in whatever scene the player is.
    void StartResetNormalModeTimer()
    {
        _helpModeResetTimeRoutine?.Stop();
        _helpModeResetTimeRoutine = StartRoutine(ResetNormalMode(), wholeRun: true);
    }

    async Routine ResetNormalMode()
    {
        await Wait.Seconds(VeltoConfig.HELP_OPEN_INTERVAL_SEC);
        if (Footer is not { ChatIconData: { } data } footer)
            return;
        data.Type = ChatFooterIconType.NORMAL;
        footer.ChatIconData = data;
    }
}
