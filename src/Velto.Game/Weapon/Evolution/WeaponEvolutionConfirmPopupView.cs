namespace Velto;

/// <summary>The items that an evolution uses up, its price, and the gold that would be left.</summary>
public class WeaponEvolutionConfirmPopupView : WeaponEvolutionConfirmPopupViewBase
{
    [Scene]
    GrowthCost _cost;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("WEAPON_EVOLUTION_CONFIRM_TITLE"));
        if (WeaponEvolutionConfirmPopup is { } popup)
        {
            _cost.Setup(I18nHelper.Get("WEAPON_EVOLUTION_QUESTION"), popup.RequiredEnd, popup.CurrentEnd);
            _cost.ShowItems(popup.MaterialItems, ItemType.EVOLVE);
        }
        return base.CreatePopup(data);
    }
}
