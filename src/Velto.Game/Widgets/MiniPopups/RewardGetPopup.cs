namespace Velto;

/// <summary>The body of the popup that announces a reward.</summary>
public class RewardGetPopup : Component
{
    [Scene]
    Label _rewardDescription;

    [Scene]
    RewardThumbContainer _rewardThumbContainer;

    /// <summary>Returns the title that belongs to it.</summary>
    public string Setup(IReward rewardData)
    {
        var name = ServiceContainer.WorkManager.RewardDataManager.GetRewardName(rewardData);
        var isCharacter = rewardData.RewardType == RewardType.CHARACTER;
        _rewardDescription.Text = isCharacter
            ? $"【{name}】{I18nHelper.Get("GET_CHARACTER_DESCRIPTION")}"
            : name + I18nHelper.Get("GET_REWARD_DESCRIPTION");
        var type = rewardData.RewardType == RewardType.STONE ? ItemThumbData.ThumbType.WITH_USEQUANTITY : ItemThumbData.ThumbType.SIMPLE;
        _rewardThumbContainer.UpdateData(rewardData, RewardThumbSize.SIZE_240, type, null, null, null);
        return I18nHelper.Get(isCharacter ? "GET_CHARACTER_TITLE" : "GET_FIRST_REWARD_TITLE");
    }
}
