namespace Velto;

/// <summary>Remembers that the player has heard enough of it.</summary>
public class QuestAutoMatchingTypeConfirmPopupController : QuestAutoMatchingTypeConfirmPopupControllerBase
{
    protected override void CheckHiddenPopup(QuestAutoMatchingTypeConfirmPopupViewModel viewModel, bool state) =>
        WorkManager.QuestWork.SaveAutoMatchingInfoPopupHidden(viewModel.AutoMatchingType, state);
}
