#nullable disable
namespace Velto;

public partial class BattleSkill
{
    public delegate void ApplyCharacterSkillResultDelegate(BattleCharacter executeCharacter, ISkillResult skillResult, int beforeHp, int afterHp, bool isBreak);
    public BattleSkill(IBattleSkillUtils battleSkillUtils) => throw new NotImplementedException();
    public event Action<BattleCharacter> OnSkillFlashLearned { add => throw new NotImplementedException(); remove => throw new NotImplementedException(); }
    public event Action<BattleCharacter> OnQuicked { add => throw new NotImplementedException(); remove => throw new NotImplementedException(); }
    public event Action<BattleCharacter> OnSpecialSkillExecuted { add => throw new NotImplementedException(); remove => throw new NotImplementedException(); }
    public event Action<BattleCharacter> OnCrossSpecialSkillExecuted { add => throw new NotImplementedException(); remove => throw new NotImplementedException(); }
    public event Action<BattleCharacter, int, bool> OnUseKp { add => throw new NotImplementedException(); remove => throw new NotImplementedException(); }
    public event Action<BattleCharacter, int> OnDamaged { add => throw new NotImplementedException(); remove => throw new NotImplementedException(); }
    public event ApplyCharacterSkillResultDelegate OnApplyCharacterSkillResult { add => throw new NotImplementedException(); remove => throw new NotImplementedException(); }
    public IBattleSkillResult ExecuteChainSkill(BattleCharacter executeBattleCharacter, IChainSkillCommandData command) => throw new NotImplementedException();
    public IBattleSkillResult ExecuteChargeSkill(BattleCharacter executeBattleCharacter, IChargeSkillCommandData command) => throw new NotImplementedException();
    public IBattleSkillResult ExecuteChargeSkill(ISkillData inputSkill, BattleCharacter executeCharacter, bool isPlayerAi, int randomSeed) => throw new NotImplementedException();
    public IBattleSkillResult ExecuteCharacterPassiveChargeSkill(BattleCharacter executeBattleCharacter, IChargeSkillCommandData command) => throw new NotImplementedException();
    public IBattleSkillResult ExecuteSpecialSkill(BattleCharacter executeBattleCharacter, int crossCount, int randomSeed) => throw new NotImplementedException();
    public IBattleSkillResult ExecuteEnemySkill(BattleCharacter executeBattleCharacter, IEnemySkillCommandData command) => throw new NotImplementedException();
    public IBattleSkillResult ExecutePassiveSkill(BattleCharacter executeCharacter, int randomSeed) => throw new NotImplementedException();
    public IBattleSkillResult ExecuteDefense(BattleCharacter executeCharacter) => throw new NotImplementedException();
    public CharacterChangeResult ExecuteSwapActiveCharacter(BattleUser user, BattleCharacter targetCharacter) => throw new NotImplementedException();
    public List<BattleCharacter> ApplySkillResult(IBattleSkillResult battleSkillResult) => throw new NotImplementedException();
    public List<BattleCharacter> ApplySkillResult(BattleCharacter executeCharacter, ISkillResult[] skillResults) => throw new NotImplementedException();
    public void ApplySwapCharacterResult(CharacterChangeResult result, bool isAuto) => throw new NotImplementedException();
    public void ApplyDefense(BattleCharacter executeCharacter) => throw new NotImplementedException();
}
