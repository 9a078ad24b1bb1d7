namespace Velto;

/// <summary>Takes which notices the player wants.</summary>
public interface IPushNotificationSettingAction
{
    void OnChangeState(PushNotificationType type, bool isCheck);
}
