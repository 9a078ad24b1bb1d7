/*
 * Sets the fixed title and the single OK button first, then fills in the before and after numbers
 * and the item's name only if the view model holds both the item and its result, and lastly hands
 * over to the base class, which creates the popup in either case.
 */
namespace Velto;

/// <summary>Names the item that was used, above what has changed.</summary>
public class ItemUseCompletePopupView : ItemUseCompletePopupViewBase
{
    [Scene]
    Label _titleText;

    [Scene]
    ItemUseNumbers _numbers;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("STAMINA"));
        SetupButton(PopupFooterButtonType.OK);
        if (ItemUseCompletePopup is { UserItemData: { } item, ItemUseResult: { } use })
        {
            _numbers.SetDiffNumbers(use.BeforeQuantity, use.AfterQuantity, use.BeforeStamina, use.AfterStamina);
            _titleText.Text = I18nHelper.Get("ITEM_USE_COMPLETE_DESCRIPTION", item.Name);
        }
        return base.CreatePopup(data);
    }
}
