namespace Velto;

/// <summary>What a price is paid in.</summary>
public enum ConsumptionType
{
    NONE,
    POINT,
    ITEM,
    STONE,
    SET,
    WEAPON,
}
