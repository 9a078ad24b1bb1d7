namespace Velto;

/// <summary>Whether a quest that misses its condition is shown at all.</summary>
public enum ConditionQuestType
{
    NORMAL,
    HIDING,
}
