namespace Velto;

/// <summary>The copies that are used up, the price, and the gold that would be left.</summary>
public class WeaponLimitBreakConfirmPopupView : WeaponLimitBreakConfirmPopupViewBase
{
    [Scene]
    GrowthCost _cost;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("WEAPON_LIMITBREAK_CONFIRM_TITLE"));
        if (WeaponLimitBreakConfirmPopup is { } popup)
        {
            _cost.Setup(I18nHelper.Get("WEAPON_LIMITBREAK_QUESTION"), popup.RequiredGold, popup.CurrentGold);
            _cost.ShowWeapons(popup.MaterialWeapons);
        }
        return base.CreatePopup(data);
    }
}
