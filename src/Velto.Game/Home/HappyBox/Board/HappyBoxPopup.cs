namespace Velto;

/// <summary>The stones that were bought with the box, and the day's present.</summary>
public class HappyBoxPopup : Component
{
    [Scene] Label _description;
    [Scene] Row _layout;
    [Scene] Template<RewardEntry> _rewardTemplate;

    public void Setup(HappyBoxDisplayData? data)
    {
        if (data?.RecieveReward is not { } today)
        {
            Log.Error(data is null ? "[HappyBoxPopup] HappyBoxDisplayData is null" : "[HappyBoxPopup] HappyBoxDisplayData.ReceiveReward is null");
            return;
        }
        _description.Text = I18nHelper.Get("HAPPY_BOX_RESULT_DESCRIPTION", today.Day);
        if (today.Day == 1 && data.PaidReward is { } paid) Add(paid, "PAID_STONE_QUANTITY");
        if (today.RewardList.GetSafeValue(0) is { } present) Add(present, "EARNED_STONE_QUANTITY");

        void Add(IReward reward, string key) => _rewardTemplate.Create(_layout.Object).Setup(reward, I18nHelper.Get(key, reward.Quantity), ItemThumbData.ThumbType.SIMPLE);
    }
}
