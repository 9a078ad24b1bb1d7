namespace Velto;

/// <summary>A stepwise offer at the player's step.</summary>
public class StepGachaSetGroupDisplayData
{
    public string Description { get; set; } = "";
    public GachaDisplayData GachaDisplayData { get; set; } = null!;
    public IStepGachaSetGroupData StepGachaSetGroupData { get; set; } = null!;
}
