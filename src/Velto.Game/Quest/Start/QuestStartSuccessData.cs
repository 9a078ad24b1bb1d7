namespace Velto;

/// <summary>A quest that begins.</summary>
public class QuestStartSuccessData
{
    public IQuestData QuestData { get; set; } = null!;
    public string? DeckId { get; set; }
    public string? BattleId { get; set; }
    public AutoMatchingType AutoMatchingType { get; set; }
    public BattleJoinType JoinType { get; set; }
    public string? EventScheduleId { get; set; }
}
