namespace Velto;

/// <summary>The player's gold before and after.</summary>
public class SkillTreeAfterResetPopupView : SkillTreeAfterResetPopupViewBase
{
    [Scene]
    Label _description;

    [Scene]
    SceneObject _diffGoldAnchor;

    DiffNumber _diffGold = null!;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        HideTitle();
        if (SkillTreeAfterResetPopup is { } popup)
        {
            _description.Text = I18nHelper.Get("SKILL_TREE_RESET_COMPLETED");
            _diffGold = CommonUIFactory.Instance.CreateLargeDiffNumber(_diffGoldAnchor, I18nHelper.Get("OWN"), LabelType.GOLD, null);
            _diffGold.SetNumber(popup.BeforeGold, popup.AfterGold);
            AddFooterButton(MainButton.ButtonType.ORANGE, "OK", ExecuteClosePopup);
        }
        return base.CreatePopup(data);
    }
}
