namespace Velto;

/// <summary>How a hunt has changed the player's rate, and with it his grade.</summary>
public class BattleHuntRate(int beforeRate, int afterRate, string huntMatchingRateRewardId)
{
    public int BeforeRate { get; } = beforeRate;
    public int AfterRate { get; } = afterRate;
    public int GainRate => AfterRate - BeforeRate;
    public HuntGrade BeforeGrade { get; } = GameState.Utility.GetHuntGrade(huntMatchingRateRewardId, beforeRate);
    public HuntGrade AfterGrade { get; } = GameState.Utility.GetHuntGrade(huntMatchingRateRewardId, afterRate);
    public BattleHuntRateThreshold[]? BattleHuntRateThresholds { get; } =
        GameState.Utility.GetBattleHuntRateThresholds(huntMatchingRateRewardId);
}
