namespace Velto;

/// <summary>What a weapon's freedom costs, and the gold that would be left.</summary>
public class WeaponLiberateConfirmPopupView : WeaponLiberateConfirmPopupViewBase
{
    [Scene]
    GrowthCost _cost;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("WEAPON_LIBERATE"));
        if (WeaponLiberateConfirmPopup is { } popup)
        {
            _cost.Setup(I18nHelper.Get("WEAPON_LIBERATE_QUESTION"), popup.RequiredEnd, popup.CurrentEnd);
            _cost.ShowItems(popup.MaterialItemList, kind: null);
        }
        return base.CreatePopup(data);
    }
}
