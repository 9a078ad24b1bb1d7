namespace Velto;

/// <summary>Gold and items that a price asks for.</summary>
public interface IConsumptionOptionalData
{
    int RequireGold { get; }
    IConsumptionData[]? RequireItem { get; }
}
