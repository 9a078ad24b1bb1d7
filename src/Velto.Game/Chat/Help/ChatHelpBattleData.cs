namespace Velto;

/// <summary>Whether a call for help can still be answered.</summary>
public class ChatHelpBattleData
{
    public bool IsAvailable { get; set; }
    public string? LockReason { get; set; }
    public bool IsConditionSatisfied { get; set; }
    public IUserQuestRescueData? QuestRescueData { get; set; }
    public QuestKeyFreeData? KeyFreeData { get; set; }
}
