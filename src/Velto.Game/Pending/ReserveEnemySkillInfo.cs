#nullable disable
namespace Velto;

public partial class ReserveEnemySkillInfo
{
    public ReserveEnemySkillInfo(BattleCharacter battleCharacter) => throw new NotImplementedException();
    public ISkillData EnemySkill => throw new NotImplementedException();
    public int EnemySkillIndex => throw new NotImplementedException();
    public int AiPatternIndex => throw new NotImplementedException();
    public string TargetBattleUserId => throw new NotImplementedException();
    public string TargetBattleCharacterId => throw new NotImplementedException();
    public long ReserveTime => throw new NotImplementedException();
    public long ExecuteTime => throw new NotImplementedException();
    public bool IsReserved() => throw new NotImplementedException();
    public bool CanChainSkill() => throw new NotImplementedException();
    public void Reserve(int aiPatternIndex, int executeSkillIndex, string targetBattleUserId, long reserveTime, long executeTime) => throw new NotImplementedException();
    public void ReserveTargetChara(int aiPatternIndex, int executeSkillIndex, string targetBattleCharacterId, long reserveTime, long executeTime) => throw new NotImplementedException();
}
