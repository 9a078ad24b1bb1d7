namespace Velto;

public partial class VeltoMasterToDictionaryManager
{
    public Dictionary<string, WeaponMasterResponseData> WeaponMasterMap => throw new NotImplementedException();
    public Dictionary<string, SkillPassiveMasterResponseData> SkillPassiveMasterMap => throw new NotImplementedException();
    public Dictionary<string, SkillChainMasterResponseData> SkillChainMasterMap => throw new NotImplementedException();
    public Dictionary<string, SkillChargeMasterResponseData> SkillChargeMasterMap => throw new NotImplementedException();
    public Dictionary<string, SkillSpecialMasterResponseData> SkillSpecialMasterMap => throw new NotImplementedException();
    public Dictionary<string, SkillEnemyMasterResponseData> SkillEnemyMasterMap => throw new NotImplementedException();
    public Dictionary<string, SkillScalePatternMasterResponseData> SkillScalePatternMasterMap => throw new NotImplementedException();
    public Dictionary<string, GachaMasterResponseData> GachaMasterMap => throw new NotImplementedException();
    public Dictionary<string, GachaSetMasterResponseData> GachaSetMasterMap => throw new NotImplementedException();
    public Dictionary<string, CharacterMasterResponseData> CharacterMasterMap => throw new NotImplementedException();
    public Dictionary<string, ItemMasterResponseData> ItemMasterMap => throw new NotImplementedException();
    public Dictionary<string, ExchangeMasterResponseData> ExchangeMasterMap => throw new NotImplementedException();
    public Dictionary<string, EnemyMasterResponseData> EnemyMasterMap => throw new NotImplementedException();
    public Dictionary<string, EnemySetMasterResponseData> EnemySetMasterMap => throw new NotImplementedException();
    public Dictionary<string, QuestMasterResponseData> QuestMasterMap => throw new NotImplementedException();
    public Dictionary<string, MapWorldMasterResponseData> MapWorldMasterMap => throw new NotImplementedException();
    public Dictionary<string, MapRegionMasterResponseData> MapRegionMasterMap => throw new NotImplementedException();
    public Dictionary<string, MapCityMasterResponseData> MapCityMasterMap => throw new NotImplementedException();
    public Dictionary<string, ConsumptionSetMasterResponseData> ConsumptionSetMasterMap => throw new NotImplementedException();
    public Dictionary<string, EnemyAiMasterResponseData> EnemyAiMasterMap => throw new NotImplementedException();
    public Dictionary<string, BaseParameterMasterResponseData> BaseParameterMasterMap => throw new NotImplementedException();
    public Dictionary<string, EnemySkillMasterResponseData> EnemySkillMasterMap => throw new NotImplementedException();
    public Dictionary<string, ConditionSetMasterResponseData> ConditionSetMasterMap => throw new NotImplementedException();
    public Dictionary<string, TipMasterResponseData> TipMasterMap => throw new NotImplementedException();
    public Dictionary<string, LevelMasterResponseData> LevelMasterMap => throw new NotImplementedException();
    public Dictionary<string, ChatStampMasterResponseData> ChatStampMasterMap => throw new NotImplementedException();
    public Dictionary<string, EventScheduleMasterResponseData> EventScheduleMasterMap => throw new NotImplementedException();
    public Dictionary<string, TutorialMasterResponseData> TutorialMasterMap => throw new NotImplementedException();
    public Dictionary<string, HappyBoxMasterResponseData> HappyBoxMasterMap => throw new NotImplementedException();
    public Dictionary<string, HuntScoreRateMasterResponseData> HuntScoreRateMasterMap => throw new NotImplementedException();
    public Dictionary<string, HuntMatchingRateRewardMasterResponseData> HuntMatchingRateRewardMasterMap => throw new NotImplementedException();
    public Dictionary<string, EnemyStatusChangeMasterResponseData> EnemyStatusChangeMasterMap => throw new NotImplementedException();
    public Dictionary<string, LabyrinthConnectPatternMasterResponseData> LabyrinthConnectPatternMasterMap => throw new NotImplementedException();
    public Dictionary<string, LabyrinthTacticsPatternMasterResponseData> LabyrinthTacticsPatternMasterMap => throw new NotImplementedException();
}
