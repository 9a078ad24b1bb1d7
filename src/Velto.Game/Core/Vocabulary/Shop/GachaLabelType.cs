namespace Velto;

/// <summary>Promise printed on a draw.</summary>
public enum GachaLabelType
{
    NONE,
    FIXED_SR,
    FIXED_SSR,
    PAID_ONLY,
}
