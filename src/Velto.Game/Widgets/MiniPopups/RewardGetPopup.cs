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
        var isPerson = RewardLook.Of(rewardData).Frame == RewardFrame.PERSON;
        _rewardDescription.Text = isPerson
            ? $"【{rewardData.Name}】{I18nHelper.Get("GET_CHARACTER_DESCRIPTION")}"
            : RewardListItem.WithQuantity(rewardData.Name, rewardData.Quantity) + I18nHelper.Get("GET_REWARD_DESCRIPTION");
        _rewardThumbContainer.UpdateData(rewardData, RewardThumbSize.SIZE_240, ItemThumbData.ThumbType.SIMPLE, null, null, null);
        return I18nHelper.Get(isPerson ? "GET_CHARACTER_TITLE" : "GET_FIRST_REWARD_TITLE");
    }
}
