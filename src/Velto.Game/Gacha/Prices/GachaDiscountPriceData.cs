namespace Velto;

/// <inheritdoc cref="IGachaDiscountPriceData"/>
public class GachaDiscountPriceData : IGachaDiscountPriceData
{
    public int Count { get; set; }
    public GachaLabelType[]? Labels { get; set; }
    public IConsumptionSetData? ConsumptionSet { get; set; }

    public GachaDiscountPriceData() { }

    public GachaDiscountPriceData(IGachaDiscountPriceData? source)
    {
        if (source is null)
            return;
        Count = source.Count;
        Labels = source.Labels is { Length: > 0 } ? [.. source.Labels] : null;
        ConsumptionSet = new ConsumptionSetData(source.ConsumptionSet);
    }

    public override string ToString() =>
        $"[DiscountPriceData: Count={Count}, Labels={GachaLabels.ToText(Labels)}, ConsumptionSet={ConsumptionSet}]";
}
