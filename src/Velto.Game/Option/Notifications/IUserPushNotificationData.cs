namespace Velto;

/// <summary>Which notices the player wants while the game is closed.</summary>
public interface IUserPushNotificationData
{
    bool Stamina { get; }
    bool QuestGuerrilla { get; }
}
