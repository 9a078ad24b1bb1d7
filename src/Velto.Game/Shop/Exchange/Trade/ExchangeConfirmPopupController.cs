namespace Velto;

/// <summary>Exchanges as often as the player wants, and shows what it has brought.</summary>
public class ExchangeConfirmPopupController : ExchangeConfirmPopupControllerBase
{
    protected override void ExchangeComfirmExecute(ExchangeConfirmPopupViewModel viewModel, int count)
    {
        if (viewModel.ExchangeConfirm?.ExchangeData is { } exchange)
            StartRoutine(ExecuteExchange(exchange, count, viewModel));
        else
            ClosePopupProcess(viewModel);
    }

    async Routine ExecuteExchange(IUserExchangeData data, int count, ExchangeConfirmPopupViewModel viewModel)
    {
        ClosePopup(viewModel);
        var carried = new CarriedWeapons();
        var work = WorkManager.ExchangeListWork;
        if (!await Call((done, fail) => work.ExecuteExchange(data, count, done, fail, OnMissionComplete)))
            return;
        Publish(new ExchangeReloadDataEvent());
        ShowExchangeResultPopup(
            new()
            {
                ExchangeData = data,
                Count = count,
                IsPartlyAmongPresents = carried.HadNoRoomFor(data.RewardList, count),
            }
        );
    }

    void ShowExchangeResultPopup(ExchangeResultData result)
    {
        if (result.ExchangeData.RewardList is not { Count: > 0 } rewards)
            Log.Error("[ExchangeConfirmPopupController] exchangeData.RewardList is null");
        else if (rewards.Count == 1)
            ShowSingleRewardResult(result);
        else
            ShowRewardListResult(result);
    }

    void ShowSingleRewardResult(ExchangeResultData result) =>
        ShowResult<ExchangeResultPopupViewModel>(popup =>
        {
            popup.ExchangeResult = result;
            popup.Id = "ExchangeResultPopup";
        });

    void ShowRewardListResult(ExchangeResultData result) =>
        ShowResult<ExchangeRewardListPopupViewModel>(popup =>
        {
            popup.Type = ExchangeRewardListType.EXCHANGE_RESULT;
            popup.ExchangeResult = result;
        });

    void ShowResult<T>(Action<T> fill)
        where T : PopupViewModel =>
        PopupRequests.PublishPopup<T>(
            Kernel,
            (popup, data) =>
            {
                data.Title = I18nHelper.Get("EXCHANGE_RESULT_TITLE");
                data.ButtonType = PopupFooterButtonType.OK;
                fill(popup);
            }
        );
}
