namespace Velto;

/// <summary>The items that are used up, the price, and the gold that would be left.</summary>
public class CharacterLimitBreakConfirmPopupView : CharacterLimitBreakConfirmPopupViewBase
{
    [Scene]
    GrowthCost _cost;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("CHARACTER_LIMIT_BREAK_CONFIRM_TITLE"));
        if (CharacterLimitBreakConfirmPopup is { } popup)
        {
            _cost.Setup(I18nHelper.Get("CHARACTER_LIMIT_BREAK_QUESTION"), popup.RequiredGold, popup.CurrentGold);
            _cost.ShowItems(popup.ConsumptionItems, ItemType.LIMITBREAK);
        }
        return base.CreatePopup(data);
    }
}
