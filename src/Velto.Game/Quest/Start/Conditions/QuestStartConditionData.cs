namespace Velto;

/// <summary>A quest and what it still asks for.</summary>
public class QuestStartConditionData
{
    public IQuestData RestrictedQuestData { get; set; } = null!;
    public IConditionData[] UnsatisfiedCondition { get; set; } = [];
}
