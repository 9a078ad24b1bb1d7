namespace Velto;

/// <summary>The tables of the game's content, in the order in which they change.</summary>
public enum MasterKeyName
{
    ASSET,
    BASE_PARAMETER,
    CHARACTER_EXP_ADJUSTMENT,
    CHARACTER,
    CHAT_STAMP,
    COMMON_SETTING,
    CONDITION_SET,
    CONSUMPTION_SET,
    EMBLEM,
    ENEMY_AI,
    ENEMY,
    ENEMY_SET,
    ENEMY_SKILL,
    ENEMY_STATUS_CHANGE,
    EVENT_ACHIEVEMENT_REWARD,
    EVENT_GACHA_PRIZE,
    EVENT_GACHA_SET_GROUP,
    EVENT_GACHA_SET,
    EVENT_SCHEDULE,
    EXCHANGE_GROUP,
    EXCHANGE,
    GACHA,
    GACHA_SET,
    HAPPY_BOX,
    HUNT_MATCHING_RATE_REWARD,
    HUNT_SCHEDULE,
    HUNT_SCORE_RATE,
    ITEM,
    LABYRINTH_CONNECT_PATTERN,
    LABYRINTH_QUEST_SETTING,
    LABYRINTH_TACTICS_PATTERN,
    LEVEL,
    LOGIN_CAMPAIGN,
    MAP_CITY,
    MAP_REGION,
    MAP_WORLD,
    MISSION_GROUP,
    MISSION,
    MODULE_LOCK,
    NPC,
    QUEST_GROUP,
    QUEST,
    SHOP_ITEM,
    SKILL_CHAIN,
    SKILL_CHARGE,
    SKILL_ENEMY,
    SKILL_FLASH_ADJUSTMENT,
    SKILL_PASSIVE,
    SKILL_SCALE_PATTERN,
    SKILL_SPECIAL,
    STAMINA_ADJUSTMENT,
    STEP_GACHA_SET_GROUP,
    TIP,
    TUTORIAL,
    TWEET_TEXT,
    WEAPON,
}

/// <summary>How the server, the storage and <see cref="MasterResponseDto"/> call a table.</summary>
public static class MasterKeyAttribute
{
    static readonly string[] Labels = [.. Enum.GetNames<MasterKeyName>().Select(name => name.ToLowerInvariant())];

    public static string GetLabel(MasterKeyName value) =>
        (int)value >= 0 && (int)value < Labels.Length
            ? Labels[(int)value]
            : throw new ArgumentOutOfRangeException(nameof(value), value, "There is no such table.");
}
