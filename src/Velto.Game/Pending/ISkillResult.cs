#nullable disable
namespace Velto;

public partial interface ISkillResult
{
    BattleTargetType TargetType { get; }
    string TargetId { get; }
    SkillEffectType SkillEffectType { get; }
    int ConversionHp { get; }
    bool IsMiss { get; }
    bool IsCritical { get; }
    IBuffStatus[] AddActiveSkillBuffStatus { get; }
    string ExecutePassiveChargeSkillId { get; }
}
