/*
 * Shows an item as a thumbnail and passes taps to the callbacks given to UpdateCell. A cell can be
 * updated repeatedly: the first call creates the thumbnail, later ones change its picture.
 */
namespace Velto;

/// <summary>One item of a grid.</summary>
public class ItemListItemCellView : TableCell
{
    [Scene]
    SceneObject _thumbAnchor;

    ItemThumb? _thumb;

    public ItemListItemData? ItemData { get; private set; }

    public void UpdateCell(
        ItemListItemData data,
        ItemThumbData.ThumbSize size,
        ItemThumbData.ThumbType type,
        Action<ItemListItemData>? onCellClick,
        Action<ItemListItemData>? onCellLongClick
    )
    {
        ItemData = data;
        // The item has to be a UserItemData; another IUserItemData makes the cast throw.
        var picture = new ItemThumbData((UserItemData)data.Data, size, type);
        if (_thumb == null)
            _thumb = CommonUIFactory.Instance.CreateItemThumb(picture, _thumbAnchor, null);
        else
            _thumb.UpdateData(picture, null);
        if (_thumb.Button is { } button)
        {
            // Assigned rather than added, so an updated cell no longer reports the item it showed
            // before.
            button.OnClickHandler = () => onCellClick?.Invoke(data);
            button.OnLongClickHandler = () => onCellLongClick?.Invoke(data);
        }
    }
}
