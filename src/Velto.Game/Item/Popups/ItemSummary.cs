namespace Velto;

/// <summary>An item with its name, what it is good for, and how many the player has.</summary>
public class ItemSummary : Component
{
    [Scene]
    SceneObject _itemThumbContainer;

    [Scene]
    Label _itemName,
        _description,
        _quantityText;

    public void SetContent(IUserItemData item)
    {
        var thumb = new ItemThumbData(item, ItemThumbData.ThumbSize.Size210, ItemThumbData.ThumbType.SIMPLE);
        CommonUIFactory.Instance.CreateItemThumb(thumb, _itemThumbContainer, null);
        _itemName.Text = item.Name;
        _description.Text = item.Description;
        _quantityText.Text = $"{item.Quantity:N0}";
    }
}
