#nullable disable
namespace Velto;

/// <summary>One fighter of a stored battle.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class BattleSnapshotCharacter
{
    public string Id { get; set; }
    public int Index { get; set; }
    public int Hp { get; set; }
    public int Kp { get; set; }
    public int Sp { get; set; }
    public int MaxHp { get; set; }
    public long KpCheackTime { get; set; }
    public int BreakPoint { get; set; }
    public long BreakEndTime { get; set; }
    public BattleSnapshotChargeSkill[] ChargeSkills { get; set; }
    public BattleSnapshotBuff Buff { get; set; }
    public Dictionary<int, long> SkillPatternCoolDownEndTimeDic { get; set; }
    public Dictionary<int, int> UsedSkillPatternCountDic { get; set; }
    public bool IsFront { get; set; }
    public bool IsPassiveExecute { get; set; }
    public int ActionState { get; set; }
    public int Hate { get; set; }
    public long EnemyChargeSkillLimitEndTime { get; set; }
    public long DefenseEndTime { get; set; }
    public long LastPoisonDamageTime { get; set; }
    public long LastRegenerationTime { get; set; }
    public int MaxDamage { get; set; }
    public bool IsBattleStartInitialization { get; set; }
    public bool IsActiveInitialization { get; set; }
    public int BreakCount { get; set; }
    public BattleSnapshotReserveEnemySkillInfo ReserveEnemySkill { get; set; }
    public long Sequence { get; set; }
    public bool IsSkillFlash { get; set; }
    public bool IsPassiveActiveSkillExecute { get; set; }
    public string TargettingBattleCharacterId { get; set; }
    public int CooldownIncreaseCount { get; set; }
    public long LastCrossWaitAddedTime { get; set; }
}
