namespace Velto.OutGame.Shop;

/// <summary>One product: its picture, what it brings, what it costs, and the button that buys it.</summary>
public class ShopCell : Component
{
    [Scene]
    SceneObject _shopItemThumbAnchor;

    [Scene]
    Image _upIcon,
        _reasonableIcon;

    [Scene]
    Label _priceTxt,
        _itemNameTxt,
        _baseAmountTxt,
        _bonusAmountTxt;

    [Scene]
    Image _baseAmountStrikeLine;

    [Scene]
    SceneObject _arrowObj,
        _buyButtonAnchor,
        _descriptionButtonAnchor;

    SubButton? _buyButton;
    MiniSubButton? _descriptionButton;

    public void UpdateData(ShopProductCellData data, Action? onClicked, Action? happyBoxDescript)
    {
        CreateBuyButton(onClicked);
        UpdateThumb(data.ShopData);
        UpdateShopItemTitle(data);
        UpdateLabelIcon(data.ShopData);
        CreateDescriptionButton(data.ShopData, happyBoxDescript);
    }

    void CreateBuyButton(Action? onClicked)
    {
        if (_buyButton.Live is not null)
            return;
        _buyButton = CommonUIFactory.Instance.CreateSubButton(
            SubButton.ButtonType.ORANGE,
            _buyButtonAnchor,
            SubButton.ButtonWidth.WIDTH_312,
            I18nHelper.Get("BUY")
        );
        _buyButton.OnClickHandler = () => onClicked?.Invoke();
    }

    void UpdateThumb(IShopData? shopData)
    {
        if (string.IsNullOrEmpty(shopData?.AssetId))
            return;
        var picture = new ItemThumbData
        {
            assetId = shopData.AssetId,
            size = ItemThumbData.ThumbSize.Size240,
            type = ItemThumbData.ThumbType.SIMPLE,
            rarity = shopData.Rarity,
        };
        CommonUIFactory.Instance.CreateItemThumb(picture, _shopItemThumbAnchor, null).ButtonEnable = false;
    }

    void UpdateShopItemTitle(ShopProductCellData data)
    {
        var product = data.Product;
        var shopData = data.ShopData;
        Log.Info(
            $"ID:{product.productId} paid: {product.paidAmount} earned: {product.earnedAmount} "
                + $"additional: {product.additionalAmount}, type: {shopData?.ItemType}"
        );
        _priceTxt.Text = product.priceString ?? "";
        switch (shopData?.ItemType)
        {
            case ShopItemType.STONE:
                var amount = product.paidAmount + product.additionalAmount;
                _itemNameTxt.Text = I18nHelper.Get("STONE");
                _baseAmountTxt.Text = I18nHelper.Get("STONE_UNIT", amount);
                ShowBonus(shopData.Bonus > 0);
                _bonusAmountTxt.Text = I18nHelper.Get("STONE_UNIT", amount + shopData.Bonus);
                _baseAmountStrikeLine.Object.Size = _baseAmountStrikeLine.Object.Size with { X = _baseAmountTxt.TextSize.X + 12 };
                break;
            case ShopItemType.HAPPY_BOX:
                _itemNameTxt.Text = I18nHelper.Get("HAPPY_BOX_CELL_TITLE");
                _baseAmountTxt.Text = "";
                ShowBonus(false);
                break;
        }
    }

    void ShowBonus(bool isShown)
    {
        _baseAmountStrikeLine.Object.Active = isShown;
        _arrowObj.Active = isShown;
        _bonusAmountTxt.Object.Active = isShown;
    }

    void UpdateLabelIcon(IShopData? shopData)
    {
        var hasBonus = shopData?.Bonus >= 1;
        _upIcon.Object.Active = hasBonus;
        _reasonableIcon.Object.Active = !hasBonus && shopData?.LabelType == ShopLabelType.DISCOUNT;
    }

    void CreateDescriptionButton(IShopData? shopData, Action? happyBoxDescript)
    {
        if (shopData?.ItemType != ShopItemType.HAPPY_BOX)
        {
            _descriptionButton.Live?.Object.Destroy();
            _descriptionButton = null;
            return;
        }
        _descriptionButton = CommonUIFactory.Instance.CreateMiniSubButton(
            MiniSubButton.ButtonType.GRAY,
            _descriptionButtonAnchor,
            MiniSubButton.ButtonWidth.WIDTH_288,
            I18nHelper.Get("SHOP_DESCRIPTION_BUTTON")
        );
        _descriptionButton.OnClickHandler = happyBoxDescript;
    }
}
