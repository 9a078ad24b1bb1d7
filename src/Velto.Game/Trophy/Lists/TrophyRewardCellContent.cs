namespace Velto;

/// <summary>A reward that has just been received: its picture, its name and how many.</summary>
public class TrophyRewardCellContent : Component
{
    [Scene]
    RewardThumbContainer _rewardContainer;

    [Scene]
    Label _name,
        _quantity;

    public void Init(IReward? data) => UpdateData(data);

    public void UpdateData(IReward? data)
    {
        if (data is null)
            return;
        _name.Text = data.Name;
        _rewardContainer.UpdateData(data, RewardThumbSize.SIZE_210, ItemThumbData.ThumbType.WITH_USEQUANTITY, null, null, null);
        _quantity.Object.Active = data.Quantity > 1;
        _quantity.Text = $"{I18nHelper.Get("MULTIPLY")}{data.Quantity:N0}";
    }
}
