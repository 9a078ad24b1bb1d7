namespace Velto;

/// <summary>What has been shown once is not new any more.</summary>
public class ExchangeNewArrivalPopupController : ExchangeNewArrivalPopupControllerBase
{
    protected override void FinishPopupOpenTransition(PopupViewModel viewModel)
    {
        base.FinishPopupOpenTransition(viewModel);
        WorkManager.ExchangeListWork.ExecuteExchangeRead(OnApiError, OnMissionComplete);
    }
}
