namespace Velto;

/// <summary>Tabs of the mission screen.</summary>
public enum TrophyTabType
{
    DAILY,
    ACHIEVEMENT,
    TERM,
}
