namespace Velto;

/// <summary>Which notices the player wants to get.</summary>
public class PushNotificationSettingView : Component
{
    [Scene]
    LabeledCheckBox _guerrillaQuestCheck,
        _staminaCheck;

    public void Init(IUserPushNotificationData data, IPushNotificationSettingAction action)
    {
        _guerrillaQuestCheck.Setup(data.QuestGuerrilla, isOn => action.OnChangeState(PushNotificationType.QUEST_GUERRILLA, isOn));
        _staminaCheck.Setup(data.Stamina, isOn => action.OnChangeState(PushNotificationType.STAMINA, isOn));
    }
}
