#nullable disable
namespace Velto;

public partial class ChargeSkillData
{
    public ChargeSkillData(ISkillData iData) => throw new NotImplementedException();
    public int Index { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public ISkillData SkillData => throw new NotImplementedException();
    public ChargeSkillData InitCooldownGauge(bool isFront, double ctBackRate, int bonusSec) => throw new NotImplementedException();
    public void UseSkill() => throw new NotImplementedException();
    public void SetGaugeMax() => throw new NotImplementedException();
    public bool IsCooldownGaugeMax() => throw new NotImplementedException();
    public void ChangeBack(long backTime) => throw new NotImplementedException();
    public void ChangeFront(long frontTime) => throw new NotImplementedException();
    public void ShortenCooldownTime(int shortenTime) => throw new NotImplementedException();
    public void LengthenCooldownTime(int lengthenTime) => throw new NotImplementedException();
    public BattleSnapshotChargeSkill GetBattleSnapshotChargeSkill() => throw new NotImplementedException();
    public void ApplySnapshot(BattleSnapshotChargeSkill snapshot, bool isFront, double ctBackRate, int bonusSec) => throw new NotImplementedException();
}
