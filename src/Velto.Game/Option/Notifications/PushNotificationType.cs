namespace Velto;

/// <summary>What the player can be notified of while the game is closed.</summary>
public enum PushNotificationType
{
    STAMINA,
    QUEST_GUERRILLA,
}
