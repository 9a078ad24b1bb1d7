namespace Velto;

/// <summary>The player wants to start a quest or to join a battle.</summary>
public class QuestStartRequestEvent
{
    public required IQuestData quest;
    public string? battleId;
    public Action<QuestStartSuccessData>? callback;
    public bool isAutoMatchingDisable;
    public bool isTutorialQuest;
    public BattleJoinType battleJoinType;
    public int currentWaveIndex;
    public string? eventScheduleId;
}
