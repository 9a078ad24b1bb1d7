namespace Velto;

/// <summary>Something extra that a draw gives.</summary>
public class GachaBonusData
{
    public IReward? Reward { get; set; }
    public bool DisplayQuantity { get; set; }
}
