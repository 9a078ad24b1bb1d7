namespace Velto;

/// <summary>Which battle is to begin, and how.</summary>
public class InGameSceneSettings
{
    public string? QuestId { get; set; }

    /// <summary>Of a battle that runs already; null begins a new one.</summary>
    public string? BattleId { get; set; }
    public string? DeckId { get; set; }
    public AutoMatchingType MatchingType { get; set; }

    /// <summary>Opens with the question whether to give up: set when an unfinished battle is taken up again.</summary>
    public bool IsRetireConfirm { get; set; }
    public InGameType InGameType { get; set; }
    public TutorialProgress TutorialProgress { get; set; }
    public BattleJoinType JoinType { get; set; }
    public string? EventScheduleId { get; set; }
}
