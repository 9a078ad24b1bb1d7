namespace Velto;

/// <summary>How often the player can pay a price.</summary>
public interface IUserConsumptionOptionalData
{
    int ConsumeLimit { get; }
}
