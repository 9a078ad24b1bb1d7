namespace Velto;

/// <summary>Cheaper first draws.</summary>
public interface IGachaDiscountData
{
    GachaDiscountType Type { get; }
    IGachaDiscountPriceData[]? DiscountPriceList { get; }
}
