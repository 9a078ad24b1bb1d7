#nullable disable

namespace Velto;

/// <summary>Shows what a quest still asks for.</summary>
public class QuestConditionInfoEvent
{
    public IQuestData questData;
    public Action onClosed;
}
