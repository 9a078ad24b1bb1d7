namespace Velto;

/// <summary>Lists the rewards of a guild's event.</summary>
public class EventCollectiveRewardPopupView : EventCollectiveRewardPopupViewBase
{
    [Scene]
    Label _rewardText;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("COLLECTIVE_REWARD_TITLE"));
        _rewardText.Text = string.Join(
            '\n',
            (EventCollectiveRewardPopup?.Rewards ?? []).Select(static reward =>
                I18nHelper.Get("GUILD_REWARD_TEXT", reward.Name, reward.Quantity)
            )
        );
        return base.CreatePopup(data);
    }
}
