namespace Velto;

/// <summary>Names the grade that the server has fixed, for that is the one it pays, and lists its rewards.</summary>
public class EventHuntRewardPopupView : EventHuntRewardPopupViewBase
{
    [Scene]
    Label _result,
        _rewardTitle;

    [Scene]
    SceneObject _rewardTextContainer;

    [Scene]
    Template<RewardEntry> _rewardTemplate;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("HUNT_REWARDS_POPUP"));
        if (EventHuntRewardPopup is { Data.UserHuntData.HuntRewardMap: { } rewards, FixedGrade: var grade })
        {
            _result.Text = I18nHelper.Get("HUNT_REWARD_POPUP_RESULT", grade);
            _rewardTitle.Text = I18nHelper.Get("HUNT_REWARD_POPUP_TITLE", grade);
            foreach (var reward in rewards.GetValueOrDefault(grade) ?? [])
                _rewardTemplate
                    .Create(_rewardTextContainer)
                    .Setup(reward, I18nHelper.Get("HUNT_REWARD_TEXT", reward.Name, reward.Quantity), ItemThumbData.ThumbType.SIMPLE);
        }
        return base.CreatePopup(data);
    }
}
