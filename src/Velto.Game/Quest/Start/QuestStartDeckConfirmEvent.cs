namespace Velto;

/// <summary>The player has chosen his deck; the battle can begin.</summary>
public class QuestStartDeckConfirmEvent
{
    public required IQuestData questData;
    public string? battleId;
    public string? deckId;
    public AutoMatchingType autoMatchingType;
    public required QuestStartRequestEvent startQuestRequest;
    public BattleJoinType joinType;
    public string? eventScheduleId;
}
