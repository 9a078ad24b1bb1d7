namespace Velto;

/// <summary>Fetches older presents while the player scrolls.</summary>
public class PresentHistoryPopupController : PresentHistoryPopupControllerBase
{
    bool _isLoadingPage;

    protected override void RequestPresentHistoryListPage(PresentHistoryPopupViewModel viewModel)
    {
        if (_isLoadingPage || viewModel.IsLoadComplete)
            return;
        _isLoadingPage = true;
        var work = WorkManager.PresentWork;
        work.ExecuteGetPresentList(
            PresentTab.HISTORY,
            viewModel.CurrentPage + 1,
            null,
            () =>
            {
                _isLoadingPage = false;
                viewModel.Show(work.GetLastLoadedPresentTabData(PresentTab.HISTORY));
                viewModel.Refresh = true;
            },
            error =>
            {
                _isLoadingPage = false;
                OnApiError(error);
            },
            OnMissionComplete
        );
    }

    protected override void ShowPresentHistoryDetailPopup(PresentHistoryPopupViewModel viewModel, IReward arg) =>
        this.ShowRewardDetailPopup(arg);
}
