/*
 * Holds the data of one rescue battle in settable properties, with a ToString for reading it as
 * text.
 */
namespace Velto;

/// <inheritdoc cref="IUserQuestRescueData"/>
public class UserQuestRescueData : IUserQuestRescueData
{
    public IQuestData QuestData { get; set; } = null!;
    public string BattleId { get; set; } = "";
    public int CurrentWaveIndex { get; set; }
    public List<IUserQuestRescuePartyData> Party { get; set; } = [];
    public StaminaCampaignType StaminaCampaignType { get; set; }
    public int Stamina { get; set; }
    public bool IsSkillFlashCampaign { get; set; }
    public BattleJoinType BattleJoinType { get; set; }

    /// <summary>
    /// Each member is followed by a comma, so members A and B give Party=[A,B,]; an empty or null
    /// party leaves the value blank.
    /// </summary>
    public override string ToString() =>
        $"[UserQuestRescueData: QuestData={QuestData}, BattleId={BattleId}, CurrentWaveIndex={CurrentWaveIndex}, "
        + $"Party={(Party is { Count: > 0 } ? $"[{string.Concat(Party.Select(member => member + ","))}]" : "")}]";
}
