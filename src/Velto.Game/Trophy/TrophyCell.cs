/*
 * Draws one mission from a TrophyCellData and connects its two buttons. Setup does it all in one
 * pass: the claim button runs the caller's onAccept, while the go button publishes a
 * ContentChangeEvent itself.
 */
namespace Velto;

/// <summary>One mission: what to do, how far it is, and what it brings.</summary>
public class TrophyCell : Component
{
    [Scene] RewardThumbContainer _reward;
    [Scene] Label _description, _rewardName, _progress;
    [Scene] Image _bar;
    [Scene] VeltoButtonBase _acceptButton, _goButton;
    [Scene] SceneObject _done;

    /// <summary>None while there is nothing to claim.</summary>
    public VeltoButtonBase? AcceptButton => _acceptButton.Object.Active ? _acceptButton : null;

    public void Setup(TrophyCellData data, Action onAccept)
    {
        var (trophy, phase) = (data.TrophyData, data.TrophyData.CurrentPhaseData);
        // Only the first reward of the current phase is shown. Without a phase the mission's name
        // stands in for the description.
        var reward = phase?.Rewards.GetSafeValue(0);
        _description.Text = phase?.Description ?? trophy.Name;
        _rewardName.Text = reward is null ? "" : I18nHelper.Get("LOGINCAMPAIGN_REWARD_NAME", reward.Name, reward.Quantity);
        _reward.UpdateData(reward, RewardThumbSize.SIZE_130, ItemThumbData.ThumbType.SIMPLE, null, null, null);
        _progress.Text = $"{data.PhaseCurrentValue}/{data.PhaseMaxValue}";
        // The cast keeps the division from dropping its fraction: 3 of 10 fills 0.3, not 0. A
        // maximum of 0 leaves the bar empty instead of dividing by it.
        _bar.Fill = data.PhaseMaxValue > 0 ? (float)data.PhaseCurrentValue / data.PhaseMaxValue : 0;
        _acceptButton.Object.Active = data.HasOpenableReward;
        _acceptButton.OnClickHandler = onAccept;
        _done.Active = trophy.IsComplete;
        // Offered only while the mission is still open, has nothing to claim, and leads to a
        // screen other than this one.
        _goButton.Object.Active = !data.HasOpenableReward && !trophy.IsComplete && trophy.Destination is not (OutGameContentsType.None or OutGameContentsType.Trophy);
        _goButton.OnClickHandler = () => Engine.Current.Kernel.Events.Publish(new ContentChangeEvent { content = trophy.Destination });
    }
}
