namespace Velto;

/// <summary>Kind of a group of trophies.</summary>
public enum TrophyGroupType
{
    NORMAL,
    DAILY,
    EVENT,
    CAMPAIGN,
    OTHER,
    CHALLENGE,
}
