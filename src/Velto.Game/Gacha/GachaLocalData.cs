namespace Velto;

/// <summary>What this machine remembers of draws: seen tickets and last amounts.</summary>
public class GachaLocalData
{
    public int NumSpecialTickets { get; set; }
    public bool IsActiveFooterNoti { get; set; }
    public Dictionary<string, int> LastEventGachaSetDrawCount { get; set; } = [];
}
