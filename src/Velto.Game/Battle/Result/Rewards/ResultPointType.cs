namespace Velto;

/// <summary>What a row of the reward page counts.</summary>
public enum ResultPointType
{
    NONE,
    COIN,
    EVENT_PT,
    SCORE,
}
