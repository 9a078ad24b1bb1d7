/*
 * Copies current and maximum stamina into the view model once, at initialization; both become 0
 * without a live WorkManager or a stamina record.
 */
namespace Velto;

/// <summary>Notes the player's stamina when the popup is made.</summary>
public class ItemDetailPopupController : ItemDetailPopupControllerBase
{
    protected override void InitializeItemDetailPopup(ItemDetailPopupViewModel viewModel)
    {
        base.InitializeItemDetailPopup(viewModel);
        var stamina = ServiceContainer.WorkManager.Live?.ItemWork.StaminaPointData;
        viewModel.CurrentStamina = stamina?.Current ?? 0;
        viewModel.MaxStamina = stamina?.Max ?? 0;
    }
}
