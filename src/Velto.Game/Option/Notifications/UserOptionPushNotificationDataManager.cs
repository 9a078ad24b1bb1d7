using static Velto.GameState;

namespace Velto;

/// <summary>Which notices the player wants while he is away.</summary>
public class UserOptionPushNotificationDataManager : AbsDataManager
{
    public UserPushNotificationData GetUserPushNotification() =>
        User.userGetOption?.push_notification is { } option
            ? new() { Stamina = option.stamina, QuestGuerrilla = option.quest_guerrilla }
            : new();
}
