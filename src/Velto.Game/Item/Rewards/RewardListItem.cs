/*
 * Fills one row of a reward list with the name, the description and the picture, and hands the tap
 * callback on to the picture's container.
 */
namespace Velto;

/// <summary>One reward of a list, with its picture.</summary>
public class RewardListItem : TableCell
{
    [Scene]
    Label _itemName,
        _itemDescription;

    [Scene]
    RewardThumbContainer _rewardThumbContainer;

    public void Setup(IReward reward, Action<IReward>? onShowPresentDetailPopup)
    {
        // The number is left out only at exactly 1, so 0 is written out too, and larger amounts
        // get the culture's group separators.
        _itemName.Text = WithQuantity(reward.Name, reward.Quantity);
        _itemDescription.Text = reward.Description;
        _rewardThumbContainer.UpdateData(
            reward,
            RewardThumbSize.SIZE_210,
            ItemThumbData.ThumbType.WITH_USEQUANTITY,
            onShowPresentDetailPopup,
            null,
            null
        );
    }

    /// <summary>"Dew Drop ×3"; a single one needs no number.</summary>
    public static string WithQuantity(string name, int quantity) =>
        quantity == 1 ? name : $"{name} {I18nHelper.Get("MULTIPLY")}{quantity:N0}";
}
