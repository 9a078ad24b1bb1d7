namespace Velto;

/// <summary>What a condition looks at.</summary>
public enum ConditionType
{
    TIME,
    POINT,
    PLAY_DAYS,
    SET,
    DAY_OF_TIME,
    DAY_OF_WEEK,
    ITEM,
    QUEST,
    CHARACTER_LEVEL,
    TOTAL_POWER,
    QUEST_COUNT_RESTRICTION,
    GACHA_COUNT_RESTRICTION,
    GACHA_SET_COUNT_RESTRICTION,
    MISSION,
}
