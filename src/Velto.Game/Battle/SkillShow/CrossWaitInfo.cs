namespace Velto;

/// <summary>Somebody waits for the others to strike together, or no longer does.</summary>
public class CrossWaitInfo
{
    public string ExecuteBattleCharaId { get; set; } = "";
    public bool IsCancel { get; set; }
    public bool IsChild { get; set; }
}
