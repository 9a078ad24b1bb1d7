namespace Velto;

/// <summary>Moves between the offer and its two second thoughts; the back key never closes it.</summary>
public class BattleContinuePopupController : BattleContinuePopupControllerBase
{
    protected override void FireRemind(BattleContinuePopupViewModel viewModel, ContinueRemindType type) => viewModel.RemindType = type;

    protected override void CancelRemind(BattleContinuePopupViewModel viewModel) => viewModel.RemindType = ContinueRemindType.NONE;

    protected override void PopupBack(PopupViewModel viewModel)
    {
        var popup = (BattleContinuePopupViewModel)viewModel;
        if (popup.RemindType == ContinueRemindType.CONTINUE)
            Log.Warn("ContinuePopup BackButtonError ");
        popup.RemindType = popup.RemindType == ContinueRemindType.NONE ? ContinueRemindType.RETIRE : ContinueRemindType.NONE;
        VeltoAudioManager.Instance.PlaySE(SEAudioDefine.TAP_CACNEL_SE, false);
    }
}
