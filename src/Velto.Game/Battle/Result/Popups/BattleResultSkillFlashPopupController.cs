namespace Velto;

/// <summary>Closes the popup of a flashed skill in the way that tells the player's choice.</summary>
public class BattleResultSkillFlashPopupController : BattleResultSkillFlashPopupControllerBase
{
    protected override void OnConfirmSkillFlash(BattleResultSkillFlashPopupViewModel viewModel)
    {
        viewModel.IsFinishSkillFlashPopup = true;
        Close(viewModel, isCanceled: false);
    }

    protected override void OnConfirmOverwriteSkillFlash(BattleResultSkillFlashPopupViewModel viewModel) =>
        Close(viewModel, isCanceled: false);

    protected override void OnConfirmNotOverwriteSkillFlash(BattleResultSkillFlashPopupViewModel viewModel) =>
        Close(viewModel, isCanceled: true);

    // As the cross does: a skill that replaces none can't be refused.
    protected override void PopupBack(PopupViewModel viewModel)
    {
        if (viewModel is BattleResultSkillFlashPopupViewModel { Flash.IsOverwrite: false } popup)
            OnConfirmSkillFlash(popup);
        else
            Close(viewModel, isCanceled: true);
    }

    void Close(PopupViewModel viewModel, bool isCanceled)
    {
        viewModel.IsCanceled = isCanceled;
        ClosePopup(viewModel);
    }
}
