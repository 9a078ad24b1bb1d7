namespace Velto;

/// <summary>Changes the content between header and footer, and decides who hears the back key there.</summary>
/// <remarks>Purchases that were paid but never delivered: OutGameController.Purchases.cs.</remarks>
public partial class OutGameController : OutGameControllerBase
{
    // From the request for a content until its screen is being built; further requests are dropped meanwhile.
    bool _isTransition;

    PopupManagerViewModel? PopupManagerVM => GetViewModel<PopupManagerViewModel>();
    ChatViewModel? ChatVM => GetViewModel<ChatViewModel>();
    QuestShortcutViewModel? QuestShortcutVM => GetViewModel<QuestShortcutViewModel>();
    public OutGameViewModel? OutGame => OutGameViewModelManager.Last;
    bool IsLoadingOrConnecting => LoadingVM is { LoadingDisplayData: not null } or { ConnectingDisplayData: not null };

    public override void Setup()
    {
        base.Setup();
        OnEvent<ContentChangeEvent>().Subscribe(ContentChangeEventHandler);
        Pointer.Back += OnBackButtonPressed;
        Screen.Closing += OnClosing;
    }

    protected override void InitializeOutGame(OutGameViewModel viewModel)
    {
        base.InitializeOutGame(viewModel);
        _isTransition = false;
        StartRoutine(WatchTheDisk());
    }

    // Told once each time that it fills up, and not in the middle of something else.
    async Routine WatchTheDisk()
    {
        while (true)
        {
            await Wait.Until(() => Files.IsBehind && LoadingVM?.LoadingDisplayData is null && PopupManagerVM?.CurrentPopup is null);
            PopupRequests.Alert(Kernel, I18nHelper.Get("STORAGE_BEHIND"), PopupFooterButtonType.OK, null);
            await Wait.Until(static () => !Files.IsBehind);
        }
    }

    protected override void BreakDown(OutGameViewModel viewModel, Exception arg)
    {
        Log.Error($"The content {viewModel.CurrentContentsType} can't be built", arg);
        OnApiError(null);
    }

    protected override void ReloadScene(OutGameViewModel viewModel) => StartRoutine(Leave(viewModel, ReturnToTitle));

    // While the party's page still loads, the deck to save is that of its last visit.
    Routine? OnClosing() => OutGame is { } outGame && LoadingVM?.LoadingDisplayData is null ? StartRoutine(SaveDeck(outGame)) : null;

    // Whoever is left alone here hears of it at the next change of content.
    protected override void ApplicationFocused(OutGameViewModel viewModel)
    {
        var content = viewModel.CurrentContentsType;
        var mayInterrupt =
            !_isTransition && !IsLoadingOrConnecting && content != OutGameContentsType.ADV && !IsDateChangeCautionIgnoreContent(content);
        if (mayInterrupt && IsDailyLoginRequired())
            StartRoutine(Leave(viewModel, ShowDateChangedCautionPopup));
    }

    async Routine Leave(OutGameViewModel outGame, Action leave)
    {
        _isTransition = true;
        if (await SaveDeck(outGame))
            leave();
        else
            _isTransition = false;
    }

    void ReturnToTitle()
    {
        this.PublishLoadingStartEvent(msg: "");
        LoadTitleScene();
    }

    void ContentChangeEventHandler(ContentChangeEvent data)
    {
        if (_isTransition)
            return;
        _isTransition = true;
        StartRoutine(ContentChange(data));
    }

    async Routine ContentChange(ContentChangeEvent data)
    {
        Log.Info($"[OutGameController]ContentChange {data.content}");
        if (OutGame is not { } outGame)
        {
            _isTransition = false;
            return;
        }
        if (data.isFromTitle && WorkManager.ShopWork.HasUnfinishedPurchase())
        {
            var isCheckSuccess = false;
            await RecoverUnfinishedPurchase(success => isCheckSuccess = success);
            if (!isCheckSuccess)
                Log.Error("[OutGameController] RecoverUnfinishedPurchase is fail");
        }
        outGame.IsHeaderFooterVisible = true;
        ClearStashedPopup();
        // The picture still moves: the curtain only begins to fall.
        MemoryUtils.GCCollect("[OutGameController]", inBackground: true);
        this.PublishShowHeaderEvent();
        this.PublishShowFooterEvent();
        if (data.isFromTitle)
            WorkManager.QuestWork.SaveShortcutActive(false);
        if (data.state != ContentChangeState.START)
        {
            _isTransition = false;
            return;
        }
        if (!await SaveDeck(outGame))
        {
            StayWithTheDeck();
            return;
        }
        outGame.PrevContentsType = outGame.CurrentContentsType;
        if (IsDailyLoginRequired() && !IsDateChangeCautionIgnoreContent(data.content))
        {
            WorkManager.QuestWork.SaveShortcutActive(false);
            this.PublishConnectingEndEvent();
            ShowDateChangedCautionPopup();
            return;
        }
        this.PublishConnectingEndEvent();
        this.PublishLoadingStartEvent(data.loadingType, data.tipsCategory, () => CreateContent(outGame, data), "");
    }

    /// <summary>The one that the player is leaving, if any. False when it has failed: he stays with his changes.</summary>
    async Routine<bool> SaveDeck(OutGameViewModel outGame)
    {
        var work = WorkManager.DeckEditWork;
        return outGame.CurrentContentsType != OutGameContentsType.Deck
            || !work.HasMembers
            || await Call((done, fail) => work.ExecuteSaveDeck(work.CurrentDeck, done, fail, OnMissionComplete, isCopy: false));
    }

    // The bars have already turned to the next screen.
    void StayWithTheDeck()
    {
        Publish(new ContentChangeEvent { content = OutGameContentsType.Deck, state = ContentChangeState.COMPLETE });
        if (GetViewModel<DeckViewModel>() is { DeckType: not DeckType.Top })
            this.PublishHideHeaderEvent();
        _isTransition = false;
    }

    void CreateContent(OutGameViewModel outGame, ContentChangeEvent data)
    {
        if (OutGame != outGame)
            return; // a failure has led to the title while the curtain fell
        if (data.content is OutGameContentsType.GachaAnim or OutGameContentsType.ADV)
            outGame.IsHeaderFooterVisible = false;
        if (data.content is < OutGameContentsType.GachaTop or > OutGameContentsType.GachaResult)
            GachaAnimationManager.Instance.DestroyGachaAnimation();
        if (data.isHideQuestShortcut)
            Publish(new QuestShortcutEvent { type = ModalBehaviourType.CLOSE, headerResume = false });
        outGame.CurrentContentsType = data.content;
        _isTransition = false;
        this.PublishEnableInteractableEvent(); // a screen that is left while it loads can't let taps through any more
        var type = OutGameUtils.ConvertOutGameContentType(data.content);
        var content = (ContentViewModel)Kernel.Create(type)!;
        content.InitSubContentData = data.nextSubContentData;
        outGame.CurrentContent = content;
    }

    /// <summary>A content without a screen must not leave the player before the loading screen for ever.</summary>
    internal void GiveUp(OutGameContentsType content)
    {
        Log.Error($"There is no screen for the content {content}.");
        if (content == OutGameContentsType.Home)
            this.PublishLoadingEndEvent();
        else
            Publish(new ContentChangeEvent { content = OutGameContentsType.Home });
    }

    bool IsDailyLoginRequired() => !(TutorialVM?.Progress < TutorialProgress.END) && VeltoApiClient.IsDailyLoginRequired();

    static bool IsDateChangeCautionIgnoreContent(OutGameContentsType contentType) =>
        contentType is OutGameContentsType.GachaAnim or OutGameContentsType.GachaResult;

    // The transition that asked for it ends with the menus themselves: from here on there is only the way to the title.
    void ShowDateChangedCautionPopup()
    {
        PopupRequests.Alert(
            Kernel,
            I18nHelper.Get("DATE_CHANGED_NOTIFICATION"),
            PopupFooterButtonType.OK,
            _ => ReturnToTitle(),
            SimplePopupType.SIMPLE_NO_TITLE
        );
        TutorialVM?.EnableView = false;
    }

    void ShowMessage(string bodyKey, PopupFooterButtonType buttons, Action? onClosed) =>
        PublishSimplePopup(
            (_, data) =>
            {
                data.SimplePopupType = SimplePopupType.SIMPLE_NO_TITLE;
                data.BodyText = I18nHelper.Get(bodyKey);
                data.ButtonType = buttons;
            },
            onClose: _ => onClosed?.Invoke()
        );

    /// <summary>The key reaches one place only: popup, chat, quest shortcut or content.</summary>
    bool OnBackButtonPressed()
    {
        if (VeltoSceneManager.GetActiveSceneName() != VeltoSceneManager.OUTGAME_SCENE_NAME)
            return false;
        if (
            IsProcessing
            || IsLoadingOrConnecting
            || GetViewModel<ContentBlockViewModel>() is { IsBlocking: true }
            || TutorialView.Instance is { } guide && (guide.IsForceTutorial() || guide.IsTutorialShowing())
        )
            return true;

        if (PopupManagerVM?.CurrentPopup is { } popup)
            popup.ExecutePopupBack();
        else if (ChatVM is { IsOpen: true } chat)
            chat.IsOpen = false;
        else if (QuestShortcutVM is { IsShow: true } shortcut)
            shortcut.ExecuteContentBack();
        else
            OutGame?.CurrentContent?.ExecuteContentBack();
        return true;
    }
}
