namespace Velto;

/// <summary>Tells the controller of a new battle scene which battle to begin.</summary>
public class InGameStartEvent
{
    public enum StartType
    {
        LOAD,
        JOINED,
    }

    public string? QuestId { get; set; }
    public string? BattleId { get; set; }
    public string? DeckId { get; set; }
    public AutoMatchingType AutoMatchingType { get; set; }
    public string? HelpGroupId { get; set; }
    public BattleJoinType JoinType { get; set; }
    public StartType BattleStartType { get; set; }

    /// <summary>The player is first asked whether to give up the battle that is still running.</summary>
    public bool IsRetireConfirm { get; set; }
    public string? EventScheduleId { get; set; }
}
