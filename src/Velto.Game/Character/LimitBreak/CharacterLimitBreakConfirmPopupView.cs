namespace Velto;

/// <summary>The items that are used up, the price, and the gold that would be left.</summary>
public class CharacterLimitBreakConfirmPopupView : CharacterLimitBreakConfirmPopupViewBase
{
    [Scene]
    CultivationConsumptionHolder _items;

    [Scene]
    SceneObject _requiredAnchor,
        _diffAnchor;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("CHARACTER_LIMIT_BREAK_CONFIRM_TITLE"));
        if (CharacterLimitBreakConfirmPopup is { } popup)
        {
            SetEndDisplay(popup.RequiredGold, popup.CurrentGold);
            _items.Show(popup.ConsumptionItems, ItemType.LIMITBREAK, ItemThumbData.ThumbSize.Size210, null);
            _items.Centre();
        }
        return base.CreatePopup(data);
    }

    void SetEndDisplay(int required, int held)
    {
        var factory = CommonUIFactory.Instance;
        factory.CreateLargeLabeledNumber(_requiredAnchor, I18nHelper.Get("NEED"), LabelType.GOLD, null).SetNumber(required);
        factory.CreateLargeDiffNumber(_diffAnchor, I18nHelper.Get("OWN"), LabelType.GOLD, null).SetNumber(held, held - required);
    }
}
