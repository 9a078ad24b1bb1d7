namespace Velto;

/// <summary>Tells the footer's counters what has been dropped so far.</summary>
public class BattleRewardView : BattleRewardViewBase
{
    // None where the view is opened alone.
    InGameReward? _reward => Object.Get<InGameReward>();

    protected override void RewardListChanged(IReward[]? value) => _reward?.RewardListChanged(value);
}
