#nullable disable
namespace Velto;

/// <summary>A charge skill on its way back.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class BattleSnapshotChargeSkill
{
    public string SkillId { get; set; }
    public long CooldownStart { get; set; }
    public long CooldownEnd { get; set; }
    public long CooldownStopTime { get; set; }
    public float BaseRate { get; set; }
    public bool InitFlag { get; set; }
    public int Index { get; set; }
}
