namespace Velto;

/// <summary>A price: everything that is paid at once.</summary>
public interface IConsumptionSetData : IConsumptionOptionalData
{
    string SetId { get; }
    string Name { get; }
    IConsumptionData[]? Consumptions { get; }
    bool HasConsumption { get; }
}
