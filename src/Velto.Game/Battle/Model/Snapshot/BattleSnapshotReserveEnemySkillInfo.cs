#nullable disable
namespace Velto;

/// <summary>The skill that an enemy had announced.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class BattleSnapshotReserveEnemySkillInfo
{
    public int AiPatternIndex { get; set; }
    public int EnemySkillIndex { get; set; }
    public long ReserveTime { get; set; }
    public long ExecuteTime { get; set; }
    public string TargetBattleUserId { get; set; }
    public string TargetBattleCharacterId { get; set; }
}
