namespace Velto;

/// <inheritdoc cref="IConsumptionSetData"/>
public class ConsumptionSetData : IConsumptionSetData
{
    public string SetId { get; set; } = "";
    public string Name { get; set; } = "";
    public IConsumptionData[]? Consumptions { get; set; }

    public ConsumptionSetData() { }

    public ConsumptionSetData(IConsumptionSetData? source)
    {
        if (source is null)
            return;
        SetId = source.SetId;
        Name = source.Name;
        Consumptions = [.. source.Consumptions?.Select(each => new ConsumptionData(each)) ?? []];
    }

    public bool HasConsumption => Consumptions is { Length: > 0 };
    public int RequireGold => Consumptions?.Sum(consumption => consumption.RequireGold) ?? 0;
    public IConsumptionData[]? RequireItem =>
        HasConsumption ? [.. Consumptions!.SelectMany(consumption => consumption.RequireItem ?? [])] : null;

    public override string ToString() => $"[ConsumptionSetData: SetId: {SetId}, Name: {Name}, Consumptions: {Consumptions}]";
}
