namespace Velto;

/// <summary>Shows what a quest still asks for.</summary>
public class QuestConditionInfoEvent
{
    public required IQuestData questData;
    public Action? onClosed;
}
