namespace Velto;

/// <inheritdoc cref="ChatHelpBattlePopupViewModel"/>
public class ChatHelpBattlePopupView : ChatHelpBattlePopupViewBase
{
    [Scene]
    Template<QuestRescuePanel> _questRescuePanelTemplate;

    [Scene]
    SceneObject _okButtonContainer;

    [Scene]
    VeltoButtonBase _changeInfoTypeButton;

    QuestRescuePanel? _questRescuePanel;

    protected override void Bind()
    {
        base.Bind();
        ChatHelpBattlePopup!.IsConfirm = false;
    }

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        if (ChatHelpBattlePopup!.BattleData is { } battle)
        {
            _questRescuePanel = _questRescuePanelTemplate.Create(_main);
            _questRescuePanel.UpdateData(battle.QuestRescueData, battle.IsConditionSatisfied, battle.KeyFreeData);
            _questRescuePanel.DisableTap();
            _changeInfoTypeButton.OnClickHandler = ExecuteChangeChatQuestRescueInfoType;
        }
        var okButton = CommonUIFactory.Instance.CreateMainButton(
            MainButton.ButtonType.ORANGE,
            _okButtonContainer,
            I18nHelper.Get("CHAT_HELP_JOIN")
        );
        okButton.OnClickHandler = OnConfirm;
        return base.CreatePopup(data);
    }

    void OnConfirm()
    {
        ChatHelpBattlePopup!.IsConfirm = true;
        ExecuteClosePopup();
    }

    protected override void IsSubInfoTypeChanged(bool value) => _questRescuePanel.Live?.ChangeInfoType(value);
}
