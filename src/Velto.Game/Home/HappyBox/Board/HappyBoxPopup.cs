namespace Velto;

/// <summary>The stones that were bought with the box, and the day's present.</summary>
public class HappyBoxPopup : Component
{
    [Scene]
    Label _description;

    [Scene]
    Row _layout;

    [Scene]
    Template<RewardEntry> _rewardTemplate;

    public void Setup(HappyBoxDisplayData? data)
    {
        if (data?.RecieveReward is not { } today)
        {
            Log.Error(
                data is null ? "[HappyBoxPopup] HappyBoxDisplayData is null" : "[HappyBoxPopup] HappyBoxDisplayData.ReceiveReward is null"
            );
            return;
        }
        _description.Text = I18nHelper.Get("HAPPY_BOX_RESULT_DESCRIPTION", today.Day);
        if (today.Day == 1 && data.PaidReward is { } paid)
            Add(paid, "PAID_STONE_QUANTITY");
        foreach (var present in today.RewardList)
            Add(present, present.RewardType == RewardType.STONE ? "EARNED_STONE_QUANTITY" : null);

        void Add(IReward reward, string? key) =>
            _rewardTemplate
                .Create(_layout.Object)
                .Setup(
                    reward,
                    key is null ? RewardListItem.WithQuantity(reward.Name, reward.Quantity) : I18nHelper.Get(key, reward.Quantity),
                    ItemThumbData.ThumbType.SIMPLE
                );
    }
}
