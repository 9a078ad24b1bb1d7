namespace Velto;

/// <summary>What the player can pay draws with.</summary>
public class GachaUserPointData
{
    public int UserEnd { get; set; }
    public int UserTicket { get; set; }
    public int Stone { get; set; }
    public int CompensationStone { get; set; }
}
