namespace Velto;

/// <summary>Closes the popup for the player who goes on to the skill tree.</summary>
public class WeaponEnhanceResultPopupController : WeaponEnhanceResultPopupControllerBase
{
    protected override void TransitionEvolveTreeFromEnhanceResult(WeaponEnhanceResultPopupViewModel viewModel)
    {
        viewModel.IsTransitionEvolveTree = true;
        ClosePopup(viewModel);
    }
}
