namespace Velto;

/// <summary>What a draw is paid with.</summary>
public enum GachaUseType
{
    NONE,
    GOLD,
    STONE,
    PAID_STONE,
    TICKET,
    ITEM,
    STEP,
}
