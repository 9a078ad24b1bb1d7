namespace Velto;

/// <summary>One sentence, and a box to tick.</summary>
public class QuestAutoMatchingTypeConfirmPopupView : QuestAutoMatchingTypeConfirmPopupViewBase
{
    [Scene]
    Label _text;

    [Scene]
    SceneObject _checkBoxContainer;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        Setup(QuestAutoMatchingTypeConfirmPopup!.AutoMatchingType);
        AddFooterButton(MainButton.ButtonType.GRAY, "CLOSE", ExecuteClosePopup);
        return base.CreatePopup(data);
    }

    void Setup(AutoMatchingType type)
    {
        SetupTitle(I18nHelper.Get($"QUEST_MATCHING_{type}"));
        _text.Text = I18nHelper.Get($"QUEST_MATCHING_INFO_{type}");
        CommonUIFactory.Instance.CreateCheckBoxButton(
            CheckBoxButton.ButtonType.NORMAL,
            Attribute.NONE,
            _checkBoxContainer,
            type,
            CheckBoxButton.ButtonWidth.WIDTH_920,
            I18nHelper.Get("QUEST_MATCHING_INFO_CHECK"),
            initialState: false,
            ExecuteCheckHiddenPopup
        );
    }
}
