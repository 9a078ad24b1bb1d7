namespace Velto;

/// <summary>How a hunt has changed the player's rate, and with it his grade.</summary>
public class BattleHuntRate(int beforeRate, int afterRate, string huntMatchingRateRewardId)
{
    static WorkUtility Words => ServiceContainer.WorkManager.WorkUtility;

    public int BeforeRate { get; } = beforeRate;
    public int AfterRate { get; } = afterRate;
    public int GainRate => AfterRate - BeforeRate;
    public HuntGrade BeforeGrade { get; } = Words.GetHuntGrade(huntMatchingRateRewardId, beforeRate);
    public HuntGrade AfterGrade { get; } = Words.GetHuntGrade(huntMatchingRateRewardId, afterRate);
    public BattleHuntRateThreshold[]? BattleHuntRateThresholds { get; } = Words.GetBattleHuntRateThresholds(huntMatchingRateRewardId);
}
