namespace Velto;

/// <inheritdoc cref="IConsumptionData"/>
public class ConsumptionData : IConsumptionData
{
    public ConsumptionType ConsumptionType { get; set; }
    public string Description { get; set; } = "";
    public int Quantity { get; set; }
    public PointType PointType { get; set; }
    public StonePaymentType StonePaymentType { get; set; }
    public IConsumptionSetData? ConsumptionSet { get; set; }
    public IItemData? Item { get; set; }
    public string UserWeaponId { get; set; } = "";

    public ConsumptionData() { }

    public ConsumptionData(IConsumptionData? source)
    {
        if (source is null)
            return;
        ConsumptionType = source.ConsumptionType;
        Description = source.Description;
        Quantity = source.Quantity;
        PointType = source.PointType;
        StonePaymentType = source.StonePaymentType;
        ConsumptionSet = new ConsumptionSetData(source.ConsumptionSet);
        Item = new ItemData(source.Item);
        UserWeaponId = source.UserWeaponId;
    }

    public int RequireGold =>
        ConsumptionType switch
        {
            ConsumptionType.SET => ConsumptionSet?.RequireGold ?? 0,
            ConsumptionType.POINT when PointType == PointType.GOLD => Quantity,
            _ => 0,
        };

    public IConsumptionData[]? RequireItem =>
        ConsumptionType switch
        {
            ConsumptionType.SET => ConsumptionSet?.RequireItem,
            ConsumptionType.ITEM => [this],
            _ => null,
        };

    public override string ToString() =>
        $"[ConsumptionData: ConsumptionType={ConsumptionType}, Description={Description}, Quantity={Quantity}, "
        + $"PointType={PointType}, ConsumptionSet={ConsumptionSet}, Item={Item}, UserWeaponId={UserWeaponId}, "
        + $"RequireGold={RequireGold}, RequireItem={RequireItem}]";
}
