namespace Velto;

/// <inheritdoc cref="IGachaDiscountData"/>
public class GachaDiscountData : IGachaDiscountData
{
    public GachaDiscountType Type { get; set; }
    public IGachaDiscountPriceData[]? DiscountPriceList { get; set; }

    public GachaDiscountData() { }

    public GachaDiscountData(IGachaDiscountData? source)
    {
        if (source is null)
            return;
        Type = source.Type;
        DiscountPriceList = source.DiscountPriceList is { Length: > 0 }
            ? [.. source.DiscountPriceList.Select(each => new GachaDiscountPriceData(each))]
            : null;
    }

    public override string ToString()
    {
        var prices = DiscountPriceList is { Length: > 0 } list ? $"[{string.Concat(list.Select(static price => price + ", "))}]" : "";
        return $"[DiscountData: Type={Type}, DiscountPriceList={prices}]";
    }
}
