namespace Velto;

/// <summary>The clock of a stored battle.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class BattleSnapshotTimeTicks
{
    public long BattleStartTimeTicks { get; set; }
    public long StopTimeTicks { get; set; }
    public long StopStartTicks { get; set; }
    public long StopTimeSpanTicks { get; set; }
    public long NowTimeTicks { get; set; }
    public float ElapsedTime { get; set; }
}
