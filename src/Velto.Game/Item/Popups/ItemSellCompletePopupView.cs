/*
 * Shows the gold before and after a sale as one number display. Without a result in the view model
 * that display is left out, and the title and footer remain.
 */
namespace Velto;

/// <summary>The gold before and after the sale.</summary>
public class ItemSellCompletePopupView : ItemSellCompletePopupViewBase
{
    [Scene]
    SceneObject _diffGoldAnchor;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("ITEM_SOLD"));
        if (ItemSellCompletePopup?.ItemSellResult is { } sale)
            CommonUIFactory
                .Instance.CreateLargeDiffNumber(_diffGoldAnchor, I18nHelper.Get("OWN"), LabelType.GOLD, null)
                .SetNumber(sale.BeforeGold, sale.AfterGold);
        return base.CreatePopup(data);
    }

    /// <summary>
    /// Replaces whichever footer type is asked for with OK.
    /// </summary>
    protected override void SetupButton(PopupFooterButtonType type) => base.SetupButton(PopupFooterButtonType.OK);
}
