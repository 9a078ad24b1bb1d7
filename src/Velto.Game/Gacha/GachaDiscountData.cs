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

    public override string ToString() =>
        $"[DiscountData: Type={Type}, "
        + $"D"
        + $"i"
        + $"s"
        + $"c"
        + $"o"
        + $"u"
        + $"n"
        + $"t"
        + $"P"
        + $"r"
        + $"i"
        + $"c"
        + $"e"
        + $"L"
        + $"i"
        + $"s"
        + $"t"
        + $"={(DiscountPriceList is { Length: > 0 } ? $"[{string.Concat(DiscountPriceList.Select(price => price + ", " +
        $""))}]" : "")}]";
}
