namespace Velto;

/// <summary>The row of an item that gives stamina back.</summary>
public class QuestStaminaRecoveryItem : Component
{
    [Scene]
    SceneObject _itemThumbContainer,
        _useItemButtonContainer;

    [Scene]
    Label _itemName,
        _itemDescription,
        _itemAmount;

    public void Setup(IItemData itemData, IUserItemData? userItemData, Action onUseButtonTapped)
    {
        var amount = userItemData?.Quantity ?? 0;
        _itemName.Text = itemData.Name;
        _itemDescription.Text = itemData.Description;
        _itemAmount.Write(amount);
        var factory = CommonUIFactory.Instance;
        factory.CreateItemThumb(new(itemData, ItemThumbData.ThumbSize.Size210, ItemThumbData.ThumbType.SIMPLE), _itemThumbContainer, null);
        var use = factory.CreateSubButton(
            SubButton.ButtonType.ORANGE,
            _useItemButtonContainer,
            SubButton.ButtonWidth.WIDTH_312,
            I18nHelper.Get("USE")
        );
        if (amount < 1)
            use.DisableTap();
        else
            use.OnClickHandler = onUseButtonTapped;
    }
}
