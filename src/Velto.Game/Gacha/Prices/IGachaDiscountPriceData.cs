namespace Velto;

/// <summary>The price of the draw of that number.</summary>
public interface IGachaDiscountPriceData
{
    int Count { get; }
    GachaLabelType[]? Labels { get; }
    IConsumptionSetData? ConsumptionSet { get; }
}
