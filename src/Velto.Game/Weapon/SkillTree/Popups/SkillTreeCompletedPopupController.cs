namespace Velto;

/// <summary>However the result is closed, the tree is read again then.</summary>
public class SkillTreeCompletedPopupController : SkillTreeCompletedPopupControllerBase
{
    protected override void ClosePopup(PopupViewModel viewModel)
    {
        base.ClosePopup(viewModel);
        Publish(new SkillTreeActionTypeChangeEvent { Type = SkillTreeActionType.COMPLETED });
    }
}
