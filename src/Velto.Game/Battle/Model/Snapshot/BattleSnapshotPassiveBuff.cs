#nullable disable
namespace Velto;

/// <summary>An effect that a passive skill gives.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class BattleSnapshotPassiveBuff
{
    public string SkillId { get; set; }
    public int SkillLevel { get; set; }
    public int SkillEffectIndex { get; set; }
    public int Effect { get; set; }
    public string ExecBattleCharacterId { get; set; }
}
