/*
 * Builds the popup that asks about buying a shelf, with the price in the text and in a labelled
 * number, and the stones owned before and after. It only shows and closes; no stones are spent
 * here.
 */
namespace Velto;

/// <summary>The price, and the stones before and after.</summary>
public class WarehousePurchasePopupView : WarehousePurchasePopupViewBase
{
    [Scene]
    Label _bodyText;

    [Scene]
    SceneObject _labeledNumberAnchor,
        _diffNumberAnchor;

    /// <summary>
    /// Both number views stay null until CreatePopup has run with a view model present.
    /// </summary>
    LabeledNumber _labeledStone = null!;
    DiffNumber _diffStone = null!;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        if (WarehousePurchasePopup is { } popup)
        {
            _bodyText.Text = I18nHelper.Get("WAREHOUSE_PURCHACE_TEXT", popup.PurchasePrice);
            SetupLabeldStone(popup);
            SetupDiffStone(popup);
        }
        SetupTitle(I18nHelper.Get("WAREHOUSE_PURCHACE_TITLE"));
        // The action given here closes the popup as not cancelled, which is how the answer gets
        // out.
        AddFooterChoice("CANCEL", "OK", () => Close(canceled: false));
        return base.CreatePopup(data);
    }

    void SetupLabeldStone(WarehousePurchasePopupViewModel popup)
    {
        var label = I18nHelper.Get("REQUIRED");
        _labeledStone = CommonUIFactory.Instance.CreateLargeLabeledNumber(_labeledNumberAnchor, label, LabelType.STONE, null);
        _labeledStone.SetNumber(popup.PurchasePrice);
    }

    void SetupDiffStone(WarehousePurchasePopupViewModel popup)
    {
        _diffStone = CommonUIFactory.Instance.CreateLargeDiffNumber(_diffNumberAnchor, I18nHelper.Get("OWN"), LabelType.STONE, null);
        // With 500 stones and a price of 300 this shows 500 and 200.
        _diffStone.SetNumber(popup.CurrentStone, popup.CurrentStone - popup.PurchasePrice);
    }
}
