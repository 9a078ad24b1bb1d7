namespace Velto;

/// <summary>Pays the stones. The quest is not started again by itself.</summary>
public class QuestStaminaRecoveryStoneUseConfirmPopupController : QuestStaminaRecoveryStoneUseConfirmPopupControllerBase
{
    protected override void ConfirmUseStone(QuestStaminaRecoveryStoneUseConfirmPopupViewModel viewModel) =>
        StartRoutine(UseRecoveryStone(viewModel));

    async Routine UseRecoveryStone(PopupViewModel popup)
    {
        if (await Call((done, fail) => WorkManager.QuestWork.ExecuteUseRecoveryStone(done, fail, OnMissionComplete)))
            ClosePopupProcess(popup);
    }

    protected override void GoToShop(QuestStaminaRecoveryStoneUseConfirmPopupViewModel viewModel)
    {
        ClosePopupProcess(viewModel);
        Publish(new ShopOpenEvent());
    }
}
