namespace Velto;

/// <summary>A draw offer in the list of offers.</summary>
public class GachaSetDisplayData
{
    public IGachaSetData GachaSet { get; set; } = null!;
    public bool IsAnyConsumptionSatisfied { get; set; }
    public string NewsUrl { get; set; } = "";
}
