namespace Velto;

/// <summary>What the computer has decided for one fighter: one of the flags, or else the skills to use.</summary>
public class AiExecuteSkill
{
    /// <summary>In their order.</summary>
    public ISkillData[] ExecuteSkills { get; set; } = [];

    /// <summary>Of an enemy, as its master row names them.</summary>
    public int[] ExecuteSkillIndexes { get; set; } = [];

    /// <summary>None keeps the target.</summary>
    public BattleUser? TargetBattleUser { get; set; }
    public bool IsDefense { get; set; }
    public bool IsDefenseCancel { get; set; }
    public bool IsSpRegenerationStart { get; set; }
    public bool IsSpRegenerationEnd { get; set; }

    /// <summary>0 defends until something else ends it.</summary>
    public int DefenseMilliSec { get; set; }

    /// <summary>-1 for an enemy's usual skills.</summary>
    public int ExecPatternIndex { get; set; }
    public BattleActionState BattleActionState { get; set; }

    /// <summary>The skill is only announced now.</summary>
    public bool IsReserve { get; set; }
    public long ReserveTime { get; set; }
    public long ExecuteTime { get; set; }
    public bool IsCrossWait { get; set; }

    /// <summary>An announced skill: after it the enemy can't charge for a while.</summary>
    public bool IsUpdateChargeSkillCooldownTime { get; set; }
    public bool IsChangeCharacter { get; set; }
    public BattleCharacter ChangeActiveCharacter { get; set; } = null!;
    public BattleCharacter? TargetBattleCharacter { get; set; }
}
