namespace Velto;

/// <summary>Fetches the missions and hands out their rewards.</summary>
public class TrophyTopController : TrophyTopControllerBase
{
    static TrophyWork Work => WorkManager.TrophyWork;
    public TrophyTopViewModel? TrophyTop => TrophyTopViewModelManager.Last;

    protected override async Routine OnLoadContent()
    {
        var isLoaded = false;
        Work.Init(() => isLoaded = true, OnApiError, OnMissionComplete);
        await Wait.Until(() => isLoaded);
        ShowLists();
    }

    void ShowLists()
    {
        if (TrophyTop is not { } top) return;
        top.DailyTrophyCellList = Work.DailyTrophyCellList;
        top.NormalTrophyCellList = Work.NormalTrophyCellList;
        top.EventTermCellList = Work.EventTermCellList;
    }

    protected override void AcceptTrophy(TrophyTopViewModel viewModel, TrophyAcceptData arg)
    {
        if (arg.Data.TrophyData is null or { IsComplete: true }) return;
        this.PublishConnectingStartEvent();
        var isTutorial = TutorialVM?.Progress < TutorialProgress.END;
        Work.ExecuteOpenTrophy(arg.Data.TrophyData, () =>
        {
            this.PublishConnectingEndEvent();
            if (isTutorial) Publish(new SetTutorialProgressEvent());
            arg.CallBack.SafeInvoke();
            PopupRequests.PublishPopup<GetTrophyItemPopupViewModel>(Kernel, static (popup, data) =>
                (popup.TrophyReward, data.ButtonType) = (Work.OpenResult?.Rewards.GetSafeValue(0), PopupFooterButtonType.OK), false, (_, _) =>
            {
                ShowLists();
                if (isTutorial) TrophyTop?.IsTutorialEnd = true;
            });
        }, OnApiError, OnMissionComplete, isTutorial ? TutorialProgress.MISSION_GET : TutorialProgress.NONE);
    }

    protected override void ContentBack(ContentViewModel viewModel) => BackToHome();
}
