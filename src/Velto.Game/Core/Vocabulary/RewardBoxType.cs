namespace Velto;

/// <summary>Box in which a drop appears.</summary>
public enum RewardBoxType
{
    NONE = -1,
    BRONZE,
    SILVER,
    GOLD,
}
