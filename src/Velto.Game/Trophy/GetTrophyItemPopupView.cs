namespace Velto;

/// <summary>The reward of a mission.</summary>
public class GetTrophyItemPopupView : GetTrophyItemPopupViewBase
{
    [Scene]
    RewardEntry _reward;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        if (data is { Title: null or "" })
            data.Title = I18nHelper.Get("RECEIVE_RESULT");
        if (GetTrophyItemPopup?.TrophyReward is { } reward)
            _reward.Setup(
                reward,
                I18nHelper.Get("LOGINCAMPAIGN_REWARD_NAME", reward.Name, reward.Quantity),
                ItemThumbData.ThumbType.SIMPLE
            );
        return base.CreatePopup(data);
    }
}
