namespace Velto;

/// <summary>The two tabs of battles that ask for help.</summary>
public enum RecommendQuestCategory
{
    NORMAL,
    EVENT,
}
