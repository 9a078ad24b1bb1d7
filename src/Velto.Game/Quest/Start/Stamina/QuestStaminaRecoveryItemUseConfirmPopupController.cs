namespace Velto;

/// <summary>Uses the item. The quest is not started again by itself.</summary>
public class QuestStaminaRecoveryItemUseConfirmPopupController : QuestStaminaRecoveryItemUseConfirmPopupControllerBase
{
    protected override void ConfirmUseRecoveryItem(QuestStaminaRecoveryItemUseConfirmPopupViewModel viewModel) =>
        StartRoutine(UseRecoveryItem(viewModel, viewModel.RecoveryItem!.ItemId));

    async Routine UseRecoveryItem(PopupViewModel popup, string itemId)
    {
        if (await Call((done, fail) => WorkManager.QuestWork.ExecuteUseRecoveryItem(itemId, done, fail, OnMissionComplete)))
            ClosePopupProcess(popup);
    }
}
