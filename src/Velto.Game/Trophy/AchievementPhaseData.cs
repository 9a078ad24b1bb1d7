namespace Velto;

/// <inheritdoc cref="IAchievementPhaseData"/>
[Spare]
public class AchievementPhaseData : IAchievementPhaseData
{
    public int RequiredQuantity { get; set; }
    public int PhaseOrder { get; set; }
    public IReward[] Rewards { get; set; } = [];
    public IConditionData[] Conditions { get; set; } = [];
}
