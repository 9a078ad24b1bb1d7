#nullable disable
namespace Velto;

/// <summary>What a side had achieved.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class BattleSnapshotPartyScore
{
    public int MaxDamage { get; set; }
    public int BreakCount { get; set; }
    public int MaxComboCount { get; set; }
    public string MaxDamageUserId { get; set; }
    public Dictionary<string, long> TotalDamageDic { get; set; }
    public Dictionary<string, int> MaxDamageDic { get; set; }
    public Dictionary<int, double> ScoreBonusDic { get; set; }
}
