/*
 * Previews the use of one item before the player agrees to it: the numbers, the picture and the
 * question are filled in only if the view model holds an item, and the base class then creates the
 * popup.
 */
namespace Velto;

/// <summary>The item, and what its use would change.</summary>
public class ItemUseConfirmPopupView : ItemUseConfirmPopupViewBase
{
    [Scene]
    Label _description;

    [Scene]
    SceneObject _itemThumbAnchor;

    [Scene]
    ItemUseNumbers _numbers;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        if (ItemUseConfirmPopup is { ItemData: { } item } popup)
        {
            // Nothing has been used yet, so the count afterwards is worked out here: 5 held shows
            // 5 and 4.
            _numbers.SetDiffNumbers(item.Quantity, item.Quantity - 1, popup.BeforeStamina, popup.AfterStamina);
            var thumb = new ItemThumbData(item, ItemThumbData.ThumbSize.Size210, ItemThumbData.ThumbType.SIMPLE);
            CommonUIFactory.Instance.CreateItemThumb(thumb, _itemThumbAnchor, null);
            _description.Text = I18nHelper.Get("ITEM_USE_CONFIRM_DESCRIPTION", item.Name);
        }
        return base.CreatePopup(data);
    }
}
