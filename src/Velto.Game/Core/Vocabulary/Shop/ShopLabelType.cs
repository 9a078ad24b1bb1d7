namespace Velto;

/// <summary>Label on an article of the shop.</summary>
public enum ShopLabelType
{
    NONE,
    DISCOUNT,
}
