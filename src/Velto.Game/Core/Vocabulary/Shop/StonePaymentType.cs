namespace Velto;

/// <summary>Which stones a price takes.</summary>
public enum StonePaymentType
{
    NONE,
    EARNED_FIRST,
    PAID_ONLY,
}
