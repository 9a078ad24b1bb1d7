namespace Velto;

/// <summary>The player has agreed; the start goes on.</summary>
public class QuestStartConditionConfirmEvent
{
    public required QuestStartConditionConfirmData data;
}
