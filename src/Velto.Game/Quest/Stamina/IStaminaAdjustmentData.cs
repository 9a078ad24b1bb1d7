namespace Velto;

/// <summary>Some quests take more or less stamina for a while.</summary>
public interface IStaminaAdjustmentData
{
    string StaminaAdjustmentId { get; }
    List<string> QuestIds { get; }
    int Adjustment { get; }
    ITermData? Term { get; }
    StaminaAdjustmentType StaminaAdjustmentType { get; }
}
