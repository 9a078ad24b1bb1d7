namespace Velto;

/// <summary>Opens the daily box when the player asks for it, and tells what was in it.</summary>
public class HappyBoxController : HappyBoxControllerBase
{
    HappyBoxViewModel? HappyBoxVM => HappyBoxViewModelManager.Last;

    public override void Setup()
    {
        base.Setup();
        OnEvent<ShowHappyBoxEvent>().Subscribe(e => StartRoutine(_ShowHappyBoxEventHandler(e)));
    }

    async Routine _ShowHappyBoxEventHandler(ShowHappyBoxEvent e)
    {
        if (e.IsRecieveRewards && !await Call((done, fail) => HappyBoxWork.Instance.ExecuteRecieveHappyBox(done, fail, OnMissionComplete)))
            return;
        HappyBoxVM?.UserHappyBoxData = HappyBoxWork.Instance.GetUserHappyBoxData(e.IsRecieveRewards, e.PaidAmmount);
        e.Complete?.Invoke();
        Publish(new BlurBgCreateRequestEvent { callback = texture => HappyBoxVM?.BgTexture = texture });
    }

    protected override void VisibleHappyBoxConnecting(HappyBoxViewModel viewModel, bool arg) => this.PublishConnectingEvent(arg);

    protected override void CloseHappyBox(HappyBoxViewModel viewModel) => viewModel.UserHappyBoxData = null;

    protected override void ShowHappyBoxResult(HappyBoxViewModel viewModel)
    {
        var shown = viewModel.UserHappyBoxData;
        PopupRequests.PublishPopup<HappyBoxResultPopupViewModel>(
            Kernel,
            (popup, data) =>
            {
                popup.UserHappyBoxData = shown;
                data.ButtonType = PopupFooterButtonType.OK;
                data.Title = I18nHelper.Get("RECEIVE_RESULT");
            },
            onClose: (_, _) =>
            {
                if (shown?.RecieveReward?.Day == 1)
                    ShowHappyBoxFirstDayPopup();
            }
        );
    }

    void ShowHappyBoxFirstDayPopup() =>
        PublishSimplePopup(
            static (_, data) =>
            {
                data.SimplePopupType = SimplePopupType.SIMPLE_TITLE;
                data.Title = I18nHelper.Get("CAUTION");
                data.BodyText = I18nHelper.Get("HAPPY_BOX_RESULT_FIRST_DAY");
                data.ButtonType = PopupFooterButtonType.OK;
            },
            onClose: _ => Publish(new ContentChangeEvent { content = OutGameContentsType.Home })
        );
}
