namespace Velto;

/// <summary>A price beside what the player holds.</summary>
public interface IUserConsumptionSetData : IConsumptionSetData, IUserConsumptionOptionalData
{
    bool IsSatisfied { get; }
    IUserConsumptionData[]? UserConsumptions { get; }
}
