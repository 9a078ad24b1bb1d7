namespace Velto;

/// <inheritdoc cref="IUserPushNotificationData"/>
public class UserPushNotificationData : IUserPushNotificationData
{
    public bool Stamina { get; set; }
    public bool QuestGuerrilla { get; set; }

    public UserPushNotificationData() { }

    public UserPushNotificationData(IUserPushNotificationData? source)
    {
        if (source is null)
            return;
        Stamina = source.Stamina;
        QuestGuerrilla = source.QuestGuerrilla;
    }

    public void UpdatePushNotificationData(PushNotificationType type, bool allow)
    {
        if (type == PushNotificationType.STAMINA)
            Stamina = allow;
        else if (type == PushNotificationType.QUEST_GUERRILLA)
            QuestGuerrilla = allow;
    }

    public override string ToString() => $"[UserPushNotificationData: Stamina={Stamina}, QuestGuerrilla={QuestGuerrilla}]";
}
