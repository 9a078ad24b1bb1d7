namespace Velto;

/// <summary>Fetches the missions and hands out their rewards.</summary>
public class TrophyTopController : TrophyTopControllerBase
{
    // Long enough to see the stamp land.
    const float StampSeconds = 0.35f;

    static TrophyWork Work => WorkManager.TrophyWork;

    public TrophyTopViewModel? TrophyTop => TrophyTopViewModelManager.Last;

    protected override async Routine OnLoadContent()
    {
        var isLoaded = false;
        Work.Init(() => isLoaded = true, OnApiError, OnMissionComplete);
        await Wait.Until(() => isLoaded);
        ShowLists();
        if (
            TrophyTop is { InitSubContentData: TrophyContentData { contentChange: { type: TrophyContentType.EVENT } change } } top
            && Work.GetEventTermCellData(change.trophyGroupID) is { } term
        )
            SelectTermList(top, term);
    }

    void ShowLists()
    {
        if (TrophyTop is not { } top)
            return;
        top.DailyTrophyCellList = Work.DailyTrophyCellList;
        top.NormalTrophyCellList = Work.NormalTrophyCellList;
        top.EventTermCellList = Work.EventTermCellList;
        top.TrophyTermCellData = Work.GetEventTermCellData(top.TrophyTermCellData?.TrophyGroup.TrophyGroupId);
    }

    protected override void AcceptTrophy(TrophyTopViewModel viewModel, TrophyAcceptData arg)
    {
        if (
            arg.Data.TrophyData.CurrentPhaseData?.Rewards.GetSafeValue(0) is
            { RewardType: RewardType.POINT, PointType: PointType.STAMINA } stamina
        )
            this.CheckMaxStamina(stamina.Quantity, () => Receive(arg));
        else
            Receive(arg);
    }

    void Receive(TrophyAcceptData accept)
    {
        var isTutorial = TutorialVM?.Progress < TutorialProgress.END;
        this.PublishConnectingStartEvent();
        Work.ExecuteOpenTrophy(
            accept.Data.TrophyData,
            () => StartRoutine(Announce(accept, isTutorial)),
            OnApiError,
            OnMissionComplete,
            isTutorial ? TutorialProgress.MISSION_GET : TutorialProgress.NONE
        );
    }

    async Routine Announce(TrophyAcceptData accept, bool isTutorial)
    {
        this.PublishConnectingEndEvent();
        this.PublishDisableInteractableEvent();
        if (isTutorial)
            Publish(new SetTutorialProgressEvent());
        accept.CallBack.SafeInvoke();
        await Wait.Seconds(StampSeconds);
        this.PublishEnableInteractableEvent();
        PopupRequests.PublishPopup<GetTrophyItemPopupViewModel>(
            Kernel,
            static (popup, data) =>
                (popup.TrophyReward, data.ButtonType) = (Work.OpenResult?.Rewards.GetSafeValue(0), PopupFooterButtonType.OK),
            false,
            (_, _) =>
            {
                ShowLists();
                if (isTutorial)
                    TrophyTop?.IsTutorialEnd = true;
            }
        );
    }

    protected override void SelectTermList(TrophyTopViewModel viewModel, TrophyTermListCellData arg) =>
        (viewModel.TrophyTermCellData, viewModel.ContentType) = (arg, TrophyContentType.EVENT);

    protected override void BackToTrophyTop(TrophyTopViewModel viewModel) => viewModel.ContentType = TrophyContentType.MAIN;

    protected override void TransitionToEventTopFromTrophy(TrophyTopViewModel viewModel, string arg) => this.MoveToEventTop(arg);

    protected override void ShowRewardDetail(TrophyTopViewModel viewModel, IReward arg) => this.ShowRewardDetailPopup(arg);

    protected override void MoveToDestination(TrophyTopViewModel viewModel, OutGameContentsType arg) =>
        Publish(new ContentChangeEvent { content = arg });

    protected override void ContentBack(ContentViewModel viewModel) => BackToHome();
}
