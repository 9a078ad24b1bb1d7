/*
 * Runs the mission screen between TrophyWork, which talks to the server and builds the lists, and
 * TrophyTopViewModel, which the view draws from. Loading calls Work.Init, shows the lists and then
 * opens the page that the caller asked for. A claim goes from AcceptTrophy to Receive, which sends
 * the request, plays the effect and opens the reward popup. The view blocks taps and scrolling
 * before a claim, so each way out of it has to end in Unblock.
 */
namespace Velto;

/// <summary>Fetches the missions and hands out their rewards.</summary>
public class TrophyTopController : TrophyTopControllerBase
{
    // Long enough to see the stamp land.
    const float StampSeconds = 0.35f;

    static TrophyWork Work => WorkManager.TrophyWork;

    public TrophyTopViewModel? TrophyTop => TrophyTopViewModelManager.Last;

    public override void Setup()
    {
        base.Setup();
        OnEvent<TrophyContentChangeEvent>().Subscribe(OnTrophyContentChangeEvent);
    }

    protected override async Routine OnLoadContent()
    {
        if (!await Call((done, fail) => Work.Init(done, fail, OnMissionComplete)))
            return;
        ShowLists();
        // Comes after the load, since an event is looked up in the lists that Init fills.
        if (TrophyTop?.InitSubContentData is TrophyContentData { contentChange: { } change })
            OnTrophyContentChangeEvent(change);
    }

    void OnTrophyContentChangeEvent(TrophyContentChangeEvent data)
    {
        if (TrophyTop is not { } top)
            return;
        // EVENT with a known group opens that event, and with an unknown one falls back to MAIN.
        // EVENT without an id only switches the page and keeps the event chosen before.
        if (data.type != TrophyContentType.EVENT || string.IsNullOrEmpty(data.trophyGroupID))
            top.ContentType = data.type;
        else if (Work.GetEventTermCellData(data.trophyGroupID) is { } term)
            SelectTermList(top, term);
        else
            top.ContentType = TrophyContentType.MAIN;
    }

    void ShowLists()
    {
        if (TrophyTop is not { } top)
            return;
        top.DailyTrophyCellList = Work.DailyTrophyCellList;
        top.NormalTrophyCellList = Work.NormalTrophyCellList;
        top.EventTermCellList = Work.EventTermCellList;
        // Each build makes new cells, so the open event is found again by its group id. With none
        // chosen this is null, which the view skips.
        top.TrophyTermCellData = Work.GetEventTermCellData(top.TrophyTermCellData?.TrophyGroup.TrophyGroupId);
    }

    protected override void BlockTap(TrophyTopViewModel viewModel) => this.PublishDisableInteractableEvent();

    protected override void AcceptTrophy(TrophyTopViewModel viewModel, TrophyAcceptData arg)
    {
        var reward = arg.Data.TrophyData.CurrentPhaseData?.Rewards.GetSafeValue(0);
        if (reward is null)
            Unblock();
        else if (reward is { RewardType: RewardType.POINT, PointType: PointType.STAMINA })
        {
            this.PublishEnableInteractableEvent(); // he may have a question to answer
            // Receive starts only if the check lets the player go on; otherwise the claim ends
            // here.
            this.CheckMaxStamina(reward.Quantity, () => StartRoutine(Receive(arg)), Unblock);
        }
        else
            StartRoutine(Receive(arg));
    }

    void Unblock()
    {
        this.PublishEnableInteractableEvent();
        TrophyTop?.IsEnableScroll = true;
    }

    async Routine Receive(TrophyAcceptData accept)
    {
        // Without a TutorialVM the comparison with null is false, so the claim counts as an
        // ordinary one.
        var isTutorial = TutorialVM?.Progress < TutorialProgress.END;
        var progress = isTutorial ? TutorialProgress.MISSION_GET : TutorialProgress.NONE;
        if (!await Call((done, fail) => Work.ExecuteOpenTrophy(accept.Data.TrophyData, done, fail, OnMissionComplete, progress)))
        {
            Unblock();
            return;
        }
        // Blocks again, because the stamina check may have let taps through.
        this.PublishDisableInteractableEvent();
        if (isTutorial)
            Publish(new SetTutorialProgressEvent());
        accept.CallBack.SafeInvoke();
        await Wait.Seconds(StampSeconds);
        Unblock();
        // The work has already rebuilt its lists, but the screen gets them only when the popup
        // calls back, so the claimed cell stays as it was under the stamp and the popup.
        PopupRequests.PublishPopup<GetTrophyItemPopupViewModel>(
            Kernel,
            static (popup, data) =>
                (popup.TrophyReward, data.ButtonType) = (Work.OpenResult?.Rewards.GetSafeValue(0), PopupFooterButtonType.OK),
            false,
            (_, _) =>
            {
                ShowLists();
                // Set after ShowLists, so that the guide's last step meets the new lists.
                if (isTutorial)
                    TrophyTop?.IsTutorialEnd = true;
            }
        );
    }

    /// <summary>
    /// The event is assigned before the type, so its page is filled by the time the view slides to
    /// it.
    /// </summary>
    protected override void SelectTermList(TrophyTopViewModel viewModel, TrophyTermListCellData arg) =>
        (viewModel.TrophyTermCellData, viewModel.ContentType) = (arg, TrophyContentType.EVENT);

    /// <summary>
    /// Goes through the event that Setup subscribes to, so OnTrophyContentChangeEvent makes the
    /// switch.
    /// </summary>
    protected override void BackToTrophyTop(TrophyTopViewModel viewModel) =>
        Publish(new TrophyContentChangeEvent { type = TrophyContentType.MAIN });

    protected override void TransitionToEventTopFromTrophy(TrophyTopViewModel viewModel, string arg) => this.MoveToEventTop(arg);

    protected override void ShowRewardDetail(TrophyTopViewModel viewModel, IReward arg) => this.ShowRewardDetailPopup(arg);

    protected override void MoveToDestination(TrophyTopViewModel viewModel, OutGameContentsType arg) =>
        Publish(new ContentChangeEvent { content = arg });

    protected override void ContentBack(ContentViewModel viewModel) => BackToHome();
}
