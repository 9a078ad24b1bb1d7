/*
 * Carries what a panel shows of a joinable battle; CurrentWaveIndex counts from zero, so the panel
 * adds one for display.
 */
namespace Velto;

/// <summary>Another player's battle that asks for help.</summary>
public interface IUserQuestRescueData
{
    IQuestData QuestData { get; }
    string BattleId { get; }
    int CurrentWaveIndex { get; }
    List<IUserQuestRescuePartyData> Party { get; }
    StaminaCampaignType StaminaCampaignType { get; }
    int Stamina { get; }
    bool IsSkillFlashCampaign { get; }
    BattleJoinType BattleJoinType { get; }
}
