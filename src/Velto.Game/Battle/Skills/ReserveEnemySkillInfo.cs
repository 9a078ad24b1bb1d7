namespace Velto;

/// <summary>The skill that an enemy has announced: players see it coming and can defend themselves.</summary>
public class ReserveEnemySkillInfo(BattleCharacter battleCharacter)
{
    readonly BattleCharacter _battleCharacter = battleCharacter;
    long _chainNotExecuteTime;

    /// <summary>None while nothing is announced.</summary>
    public ISkillData? EnemySkill { get; set; }
    public long ReserveTime { get; set; }
    public long ExecuteTime { get; set; }
    public string? TargetBattleUserId { get; set; }
    public int AiPatternIndex { get; set; }
    public int EnemySkillIndex { get; set; }

    /// <summary>In the labyrinth an enemy aims at a character, elsewhere at a player.</summary>
    public string? TargetBattleCharacterId { get; set; }

    /// <summary>Until it strikes.</summary>
    public float SecondsLeft => Math.Max(0, (float)TimeSpan.FromTicks(ExecuteTime - BattleDateTime.GetNow()).TotalSeconds);

    public bool IsReserved() => EnemySkill is not null;

    /// <summary>In the last second before it an enemy begins nothing else.</summary>
    public bool CanChainSkill() => !IsReserved() || _chainNotExecuteTime == 0 || BattleDateTime.GetNow() < _chainNotExecuteTime;

    public void Reserve(int aiPatternIndex, int executeSkillIndex, string? targetBattleUserId, long reserveTime, long executeTime)
    {
        TargetBattleUserId = targetBattleUserId;
        Reserve(aiPatternIndex, executeSkillIndex, reserveTime, executeTime);
    }

    public void ReserveTargetChara(
        int aiPatternIndex,
        int executeSkillIndex,
        string? targetBattleCharacterId,
        long reserveTime,
        long executeTime
    )
    {
        TargetBattleCharacterId = targetBattleCharacterId;
        Reserve(aiPatternIndex, executeSkillIndex, reserveTime, executeTime);
    }

    void Reserve(int aiPatternIndex, int executeSkillIndex, long reserveTime, long executeTime)
    {
        AiPatternIndex = aiPatternIndex;
        EnemySkillIndex = executeSkillIndex;
        ReserveTime = reserveTime;
        ExecuteTime = executeTime;
        _chainNotExecuteTime = BattleDateTime.AddSeconds(executeTime, -1);
        EnemySkill = _battleCharacter.EnemySkillSets.GetSafeValue(executeSkillIndex);
    }

    public void Cancel()
    {
        _chainNotExecuteTime = 0;
        ReserveTime = 0;
        ExecuteTime = 0;
        AiPatternIndex = 0;
        EnemySkill = null;
        TargetBattleUserId = null;
        TargetBattleCharacterId = null;
    }
}
