namespace Velto;

/// <summary>What an achievement of an event counts.</summary>
public enum AchievementType
{
    ENEMY_SUBJUGATION,
    QUEST,
}
