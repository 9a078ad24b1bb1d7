namespace Velto;

/// <summary>The gold before and after the sale.</summary>
public class WeaponSellCompletePopupView : WeaponSellCompletePopupViewBase
{
    [Scene]
    SceneObject _diffGoldAnchor;

    DiffNumber _diffGold = null!;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        HideTitle();
        if (WeaponSellCompletePopup is { } popup)
            SetupDiffGold(popup);
        AddFooterButton(MainButton.ButtonType.ORANGE, "OK", ExecuteClosePopup);
        return base.CreatePopup(data);
    }

    void SetupDiffGold(WeaponSellCompletePopupViewModel popup)
    {
        _diffGold = CommonUIFactory.Instance.CreateLargeDiffNumber(_diffGoldAnchor, I18nHelper.Get("OWN"), LabelType.GOLD, null);
        _diffGold.SetNumber(popup.BeforeGold, popup.AfterGold);
    }
}
