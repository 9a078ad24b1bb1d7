namespace Velto;

/// <summary>Closes the popup for the player who goes on to the skill tree.</summary>
public class WeaponEnhanceSkillUpResultPopupController : WeaponEnhanceSkillUpResultPopupControllerBase
{
    protected override void TransitionEvolveTreeFromSkillUpResult(WeaponEnhanceSkillUpResultPopupViewModel viewModel)
    {
        viewModel.IsTransitionEvolveTree = true;
        ClosePopup(viewModel);
    }
}
