namespace Velto;

/// <summary>What a guild achieves together in an event.</summary>
public enum EventAchievementType
{
    NONE,
    GUILD_EVENT_SCHEDULE_POINT,
    GUILD_ENEMY_SUBJUGATION,
}
