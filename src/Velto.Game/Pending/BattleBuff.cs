#nullable disable
namespace Velto;

public partial class BattleBuff
{
    public BattleBuff(BattleCharacter battleCharacter) => throw new NotImplementedException();
    public bool IsContainEffectType(SkillEffectType effectType) => throw new NotImplementedException();
    public bool IsContainActiveSkillBuff() => throw new NotImplementedException();
    public BuffStatus[] GetBuffStatus(SkillCategory skillCategory, BattleCharacter targetBattleCharacter, SkillEffectType skillEffectType) => throw new NotImplementedException();
    public double GetCharacterPassiveBuffValue(SkillEffectType effectType) => throw new NotImplementedException();
    public List<BuffStatus> GetActiveDebuffStatus(SkillEffectType effectType) => throw new NotImplementedException();
    public Dictionary<SkillEffectType, BuffStatus> GetMergedActiveDebuffStatusDic() => throw new NotImplementedException();
    public ICollection<BuffStatus> GetActiveJammings() => throw new NotImplementedException();
    public Dictionary<SkillEffectType, BuffStatus> GetActiveJammingsDic() => throw new NotImplementedException();
    public BuffStatus[] GetActiveSkillBuffStatus() => throw new NotImplementedException();
    public List<IBuffStatus> GetExpireBuffs() => throw new NotImplementedException();
    public bool ExistsActiveBuff(string buffId) => throw new NotImplementedException();
    public bool DeleteActiveBuff(string buffId) => throw new NotImplementedException();
    public void DeleteOncePassiveBuff(SkillEffectType effectType) => throw new NotImplementedException();
    public void MinusAllBuffStatus() => throw new NotImplementedException();
    public void ClearDeletedIds() => throw new NotImplementedException();
    public void BuffTimeStop(long stopTime) => throw new NotImplementedException();
    public void BuffTimeStart(long startTime) => throw new NotImplementedException();
    public BattleSnapshotBuff GetBattleSnapshotBuff() => throw new NotImplementedException();
    public void ApplySnapshot(BattleSnapshotBuff snapshot) => throw new NotImplementedException();
}
