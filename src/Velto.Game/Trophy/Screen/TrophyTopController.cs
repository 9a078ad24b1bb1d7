namespace Velto;

/// <summary>Fetches the missions and hands out their rewards, also those of the events.</summary>
public class TrophyTopController : TrophyTopControllerBase
{
    // Long enough to see the stamp land, however quick the answer is.
    const float StampSeconds = 0.35f;

    static TrophyWork Work => WorkManager.TrophyWork;

    public TrophyTopViewModel? TrophyTop => TrophyTopViewModelManager.Last;

    bool IsTutorial => TutorialVM?.Progress <= TutorialProgress.END_HOME;

    public override void Setup()
    {
        base.Setup();
        OnEvent<TrophyContentChangeEvent>().Subscribe(OnTrophyContentChangeEvent);
        OnEvent<AcceptTermTrophyCommand>().Subscribe(accept => StartRoutine(OnTermTrophyAccepted(accept.Argument)));
    }

    protected override async Routine OnLoadContent()
    {
        if (!await Call((done, fail) => Work.Init(done, fail, OnMissionComplete)) || TrophyTop is not { } top)
            return;
        ShowLists(top);
        top.TermTrophyVM ??= Kernel.Create<TermTrophyViewModel>();
        if (top.InitSubContentData is TrophyContentData { contentChange: { } change })
            OnTrophyContentChangeEvent(change);
    }

    // A screen that is left while it loads has no view yet that would take it along.
    public override void DisposingViewModel(ViewModel viewModel)
    {
        base.DisposingViewModel(viewModel);
        (viewModel as TrophyTopViewModel)?.TermTrophyVM?.Dispose();
    }

    static void ShowLists(TrophyTopViewModel top)
    {
        top.DailyTrophyCellList = Work.DailyTrophyCellList;
        top.NormalTrophyCellList = Work.NormalTrophyCellList;
        top.EventTermCellList = Work.EventTermCellList;
    }

    void OnTrophyContentChangeEvent(TrophyContentChangeEvent data)
    {
        if (TrophyTop is not { } top)
            return;
        if (data.type == TrophyContentType.EVENT && !string.IsNullOrEmpty(data.trophyGroupID))
        {
            if (Work.GetEventTermCellData(data.trophyGroupID) is not { } cell)
            {
                top.ContentType = TrophyContentType.MAIN;
                return;
            }
            top.TermTrophyVM ??= Kernel.Create<TermTrophyViewModel>();
            SelectTermList(top, cell);
        }
        top.ContentType = data.type;
    }

    protected override void SelectTermList(TrophyTopViewModel viewModel, TrophyTermListCellData termData) =>
        viewModel.TermTrophyVM?.TrophyTermCellData = termData;

    // ---- a reward of today's missions or of those for good

    protected override void BlockTap(TrophyTopViewModel viewModel) => this.PublishDisableInteractableEvent();

    protected override void AcceptTrophy(TrophyTopViewModel viewModel, TrophyAcceptData acceptData)
    {
        var rewards = acceptData.Data.TrophyData.CurrentPhaseData?.Rewards;
        var stamina = WorkManager.RewardDataManager.GetStamina(rewards);
        if (rewards is not { Count: > 0 })
            Release();
        else if (stamina > 0)
        {
            this.PublishEnableInteractableEvent(); // there may be a question to answer
            this.CheckMaxStamina(stamina, Receive, Release);
        }
        else
            Receive();

        void Receive() => StartRoutine(_AcceptTrophy(viewModel, acceptData));

        void Release()
        {
            this.PublishEnableInteractableEvent();
            viewModel.IsEnableScroll = true;
        }
    }

    async Routine _AcceptTrophy(TrophyTopViewModel viewModel, TrophyAcceptData acceptData)
    {
        this.PublishDisableInteractableEvent();
        acceptData.CallBack?.Invoke();
        var isTutorial = IsTutorial;
        var isReceived = await Open(
            acceptData.Data,
            isTutorial ? TutorialProgress.MISSION_GET : TutorialProgress.NONE,
            () => ShowLists(viewModel)
        );
        if (isReceived)
            AfterAcceptAPITask();
        if (TrophyTop is { } top)
        {
            ShowLists(top); // which also takes the stamp away
            top.IsEnableScroll = isReceived || !isTutorial;
        }
        this.PublishEnableInteractableEvent();
    }

    void AfterAcceptAPITask()
    {
        Publish(new SetTutorialProgressEvent());
        ShowReward(
            "GetTrophyItemPopup",
            () =>
            {
                if (IsTutorial)
                    TrophyTop?.IsTutorialEnd = true;
            }
        );
    }

    // ---- a reward of an event's missions

    async Routine OnTermTrophyAccepted(TrophyCellData data)
    {
        this.PublishDisableInteractableEvent();
        if (await Open(data, TutorialProgress.NONE, ReloadEventTrophyList))
            ShowReward(null, null);
        ReloadEventTrophyList();
        this.PublishEnableInteractableEvent();
    }

    void ReloadEventTrophyList()
    {
        if (TrophyTop is not { TermTrophyVM: { } shown } top)
            return;
        ShowLists(top);
        var eventId = shown.TrophyTermCellData?.EventData.EventScheduleId;
        if (Work.EventTermCellList?.Find(term => term.EventData.EventScheduleId == eventId) is not { TrophyCellList.Count: > 0 } found)
        {
            Log.Error("TrophyTermListCellData is null");
            return;
        }
        shown.TrophyCellList = found.TrophyCellList;
    }

    // ---- both

    /// <param name="takeStampAway">Before the player reads that nothing was claimed.</param>
    async Routine<bool> Open(TrophyCellData data, TutorialProgress progress, Action takeStampAway)
    {
        var stamped = Clock.Now + StampSeconds;
        if (!await Call(Send))
            return false;
        await Wait.Until(() => Clock.Now >= stamped);
        return true;

        void Send(Action done, OnFail fail) =>
            Work.ExecuteOpenTrophy(
                data.TrophyData,
                done,
                error =>
                {
                    takeStampAway();
                    fail(error);
                },
                OnMissionComplete,
                progress
            );
    }

    void ShowReward(string? id, Action? onClosed) =>
        PopupRequests.PublishPopup<GetTrophyItemPopupViewModel>(
            Kernel,
            (popup, data) =>
            {
                popup.Id = id ?? popup.Id;
                popup.Show(Work.OpenResult);
                data.ButtonType = PopupFooterButtonType.OK;
            },
            onClose: (_, _) => onClosed?.Invoke()
        );

    protected override void ShowRewardDetail(TrophyTopViewModel viewModel, IReward arg) => this.ShowRewardDetailPopup(arg);

    protected override void ContentBack(ContentViewModel viewModel)
    {
        if (TrophyTop is { ContentType: TrophyContentType.EVENT } top)
            top.ContentType = TrophyContentType.MAIN;
        else
            BackToHome();
    }
}
