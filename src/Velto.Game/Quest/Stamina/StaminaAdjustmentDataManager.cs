using static Velto.GameState;

namespace Velto;

/// <summary>Quests that cost less stamina for a while, alone or when joined through a recommendation.</summary>
public class StaminaAdjustmentDataManager : AdjustmentDataManager<IStaminaAdjustmentData>
{
    const int FULL_PRICE = 100;

    public StaminaAdjustmentDtoConverter Converter { get; } = new();

    public IStaminaAdjustmentData? GetStaminaAdjustmentData(string questId) =>
        Running(questId).FirstOrDefault(each => each.StaminaAdjustmentType == StaminaAdjustmentType.QUEST);

    /// <summary>Percent of the price.</summary>
    public int GetRecommendStaminaAdjustment() =>
        GetAllDataList().Find(each => each.StaminaAdjustmentType == StaminaAdjustmentType.RECOMMEND && IsRunning(each))?.Adjustment
        ?? FULL_PRICE;

    /// <summary>Helping friends and one's guild is free.</summary>
    public StaminaCampaignType GetStaminaCampaignType(string questId, BattleJoinType battleJoinType) =>
        battleJoinType switch
        {
            BattleJoinType.FRIEND or BattleJoinType.GUILD or BattleJoinType.RECOMMEND_FRIEND or BattleJoinType.RECOMMEND_GUILD =>
                StaminaCampaignType.ZERO,
            BattleJoinType.GROUP or BattleJoinType.RECOMMEND_GROUP or BattleJoinType.RECOMMEND_NORMAL => GetStaminaCampaignType(
                GetRecommendStaminaAdjustment()
            ),
            _ => GetStaminaCampaignType(GetStaminaAdjustmentData(questId)?.Adjustment ?? FULL_PRICE),
        };

    public StaminaCampaignType GetStaminaCampaignType(int adjustment) =>
        adjustment switch
        {
            FULL_PRICE => StaminaCampaignType.NONE,
            0 => StaminaCampaignType.ZERO,
            _ => StaminaCampaignType.HALF,
        };

    protected override List<string>? Targets(IStaminaAdjustmentData adjustment) => adjustment.QuestIds;

    protected override ITermData? TermOf(IStaminaAdjustmentData adjustment) => adjustment.Term;

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        master.OnStaminaAdjustmentMasterChanged += ClearCachedData;

    protected override Dictionary<string, IStaminaAdjustmentData> LoadData() =>
        ById(
            (Master.stamina_adjustment?.data ?? []).Select(Converter.ConvertStaminaAdjustmentMasterResponse),
            each => each.StaminaAdjustmentId
        );
}
