#nullable disable
namespace Velto;

/// <summary>One buff, debuff or ailment with its times.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class BattleSnapshotActiveBuff
{
    public string Id { get; set; }
    public int Effect { get; set; }
    public double ValueX { get; set; }
    public double ValueY { get; set; }
    public long StartTime { get; set; }
    public long EndTime { get; set; }
    public long StopTime { get; set; }
    public bool Once { get; set; }
    public int IntValueX { get; set; }
    public int IntValueY { get; set; }
}
