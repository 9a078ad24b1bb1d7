/*
 * Lets the player choose how many of an item to sell. Each report from the counter goes to
 * SetGoldInfo, which stores the quantity in the view model and updates the two gold displays.
 */
namespace Velto;

/// <summary>An item, a counter, and the gold that so many would bring.</summary>
public class ItemSellPopupView : ItemSellPopupViewBase
{
    [Scene]
    ItemSummary _item;

    [Scene]
    SceneObject _sellGoldAnchor,
        _diffGoldAnchor;

    [Scene]
    Counter _counter;

    LabeledNumber _sellGold = null!;
    DiffNumber _diffGold = null!;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        // Has to come before the counter's setup, which is given SetGoldInfo: that method writes
        // to both displays.
        CreateGoldDisplay();
        SetupTitle(I18nHelper.Get("ITEM"));
        if (ItemSellPopup?.UserItemData is { } item)
        {
            _item.SetContent(item);
            _counter.Setup(1, item.Quantity, SetGoldInfo, 1);
        }
        return base.CreatePopup(data);
    }

    void CreateGoldDisplay()
    {
        _sellGold = CommonUIFactory.Instance.CreateLargeLabeledNumber(_sellGoldAnchor, I18nHelper.Get("SELL"), LabelType.GOLD, null);
        _diffGold = CommonUIFactory.Instance.CreateLargeDiffNumber(_diffGoldAnchor, I18nHelper.Get("OWN"), LabelType.GOLD, null);
    }

    void SetGoldInfo(int sellQuantity)
    {
        if (ItemSellPopup is not { UserItemData: { } item } popup)
            return;
        popup.SellQuantity = sellQuantity;
        // Selling 3 at a price of 50 with 1000 gold shows 150 as proceeds and a change from 1000
        // to 1150.
        var total = sellQuantity * item.Price;
        _sellGold.SetNumber(total);
        _diffGold.SetNumber(popup.CurrentGold, popup.CurrentGold + total);
    }
}
