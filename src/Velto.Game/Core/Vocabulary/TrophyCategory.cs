namespace Velto;

/// <summary>Tab of a trophy.</summary>
public enum TrophyCategory
{
    DAILY,
    NORMAL,
    TERM,
    CHALLENGE,
}
