namespace Velto;

/// <summary>How often a cheaper draw is offered.</summary>
public enum GachaDiscountType
{
    NONE,
    TOTAL,
    DAILY,
}
