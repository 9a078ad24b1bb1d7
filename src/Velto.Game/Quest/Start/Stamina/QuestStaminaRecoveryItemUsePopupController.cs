namespace Velto;

/// <summary>Asks once more before an item is used.</summary>
public class QuestStaminaRecoveryItemUsePopupController : QuestStaminaRecoveryItemUsePopupControllerBase
{
    protected override void UseRecoveryItem(QuestStaminaRecoveryItemUsePopupViewModel viewModel, IUserItemData item) =>
        QuestPopups.Show<QuestStaminaRecoveryItemUseConfirmPopupViewModel>(
            Kernel,
            "ITEM_USE_CONFIRM",
            popup => popup.RecoveryItem = item,
            stash: false
        );
}
