namespace Velto;

/// <summary>Opens the way that was chosen in this popup's place.</summary>
public class QuestStaminaShortPopupController : QuestStaminaShortPopupControllerBase
{
    protected override void UseStone(QuestStaminaShortPopupViewModel viewModel) =>
        QuestPopups.Show<QuestStaminaRecoveryStoneUseConfirmPopupViewModel>(Kernel, "STAMINA_RECOVERY", stash: false);

    protected override void UseItem(QuestStaminaShortPopupViewModel viewModel) =>
        QuestPopups.Show<QuestStaminaRecoveryItemUsePopupViewModel>(
            Kernel,
            "STAMINA_RECOVERY",
            static list => WorkManager.QuestWork.GetStaminaRecoveryItemDataList().ForEach(list.UserRecoveryItems.Add),
            stash: false
        );
}
