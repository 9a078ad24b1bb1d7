namespace Velto;

/// <summary>The results of one skill as the HUD receives them.</summary>
public class SkillResultData(string executeBattleCharaId, ISkillResult[] results, ISkillData? skillData)
{
    public string executeBattleCharaId = executeBattleCharaId;
    public ISkillResult[] results = results;
    public bool isQuick;
    public bool isConfusion;
    public int chainSkillGear;
    public ISkillData? skillData = skillData;

    public SkillResultData(string executeBattleCharaId, IChainSkillCommandResult result, ISkillData? skillData)
        : this(executeBattleCharaId, result.SkillResults, skillData)
    {
        isConfusion = result.IsConfusion;
        isQuick = result.IsQuick;
        chainSkillGear = result.ChainSkillGear;
    }
}
