namespace Velto;

/// <summary>The price, and the gold before and after.</summary>
public class WeaponSellConfirmPopupView : WeaponSellConfirmPopupViewBase
{
    [Scene]
    Label _bodyText;

    [Scene]
    SceneObject _diffNumberAnchor;

    DiffNumber _diffGold = null!;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        if (WeaponSellConfirmPopup is { } popup)
        {
            _bodyText.Text = I18nHelper.Get("WEAPON_SELL_CONFIRM_DESCRIPTION", popup.VirtualSellingPrice, popup.WeaponCount);
            SetupDiffEnd(popup);
        }
        SetupTitle(I18nHelper.Get("WEAPON_SELL_CONFIRM_TITLE"));
        AddFooterChoice("CANCEL", "OK", () => Close(canceled: false));
        return base.CreatePopup(data);
    }

    void SetupDiffEnd(WeaponSellConfirmPopupViewModel popup)
    {
        _diffGold = CommonUIFactory.Instance.CreateLargeDiffNumber(_diffNumberAnchor, I18nHelper.Get("OWN"), LabelType.GOLD, null);
        _diffGold.SetNumber(popup.CurrentGold, popup.CurrentGold + popup.VirtualSellingPrice);
    }
}
