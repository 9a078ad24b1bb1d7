namespace Velto;

/// <summary>Moment from which a time condition counts.</summary>
public enum ConditionTimeType
{
    NOW,
    CREATED,
    ACCESS,
    NOTICE,
    FREE_KEY_QUEST,
}
