namespace Velto;

/// <summary>However the notice is closed, the tree is read again then.</summary>
public class SkillTreeAfterResetPopupController : SkillTreeAfterResetPopupControllerBase
{
    protected override void ClosePopup(PopupViewModel viewModel)
    {
        base.ClosePopup(viewModel);
        Publish(new SkillTreeActionTypeChangeEvent { Type = SkillTreeActionType.AFTER_RESET });
    }
}
