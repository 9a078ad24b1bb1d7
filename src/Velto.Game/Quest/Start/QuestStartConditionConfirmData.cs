namespace Velto;

/// <summary>What the player has agreed to on the way into a quest.</summary>
public class QuestStartConditionConfirmData
{
    public IQuestData questData = null!;
    public QuestStartRequestEvent startQuestRequest = null!;
    public bool isKeyUseConfirmed;
    public bool isDayCountConfirmed;
    public IEventScheduleData? eventScheduleData;
}
