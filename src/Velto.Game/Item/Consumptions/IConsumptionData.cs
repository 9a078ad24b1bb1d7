namespace Velto;

/// <summary>One cost of a price: points, an item, stones, a weapon or a further price.</summary>
public interface IConsumptionData : IConsumptionOptionalData
{
    ConsumptionType ConsumptionType { get; }
    string Description { get; }
    int Quantity { get; }
    PointType PointType { get; }
    StonePaymentType StonePaymentType { get; }
    IConsumptionSetData? ConsumptionSet { get; }
    IItemData? Item { get; }
    string UserWeaponId { get; }
}
