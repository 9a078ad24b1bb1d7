#nullable disable
namespace Velto;

public partial interface IBattleSkillResult
{
    BattleCharacter ExecuteBattleCharacter { get; }
    bool IsDefneseExecute { get; }
    ISkillData ExecuteSkillData { get; set; }
    ISkillResult[] SkillResultList { get; }
    IBattleSkillResult UnitDamageSkillResult();
}
