namespace Velto;

/// <summary>One step of an achievement.</summary>
[Spare]
public interface IAchievementPhaseData
{
    int RequiredQuantity { get; }
    int PhaseOrder { get; }
    IReward[] Rewards { get; }
    IConditionData[] Conditions { get; }
}
