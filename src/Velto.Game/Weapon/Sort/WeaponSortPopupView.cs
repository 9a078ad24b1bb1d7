/*
 * Builds the popup from its filter and passes taps and the confirmed order on as commands, while
 * the controller holds the state of the ticks.
 */
namespace Velto;

/// <summary>Check boxes for the attributes above the choice of an order.</summary>
public class WeaponSortPopupView : WeaponSortPopupViewBase
{
    [Scene]
    CheckBoxGroup _attributeContainer;

    [Scene]
    SortOrderPanel _order;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("SORT_POPUP_TITLE"));
        // Has to run before the filter is read below, as the controller may put a copy of a Work's
        // filter in its place.
        ExecuteReloadWeaponSortFilter();
        if (WeaponSortPopup is { Filter: { } filter } popup)
        {
            _attributeContainer.InitAttributeCheckGroup(filter.Attributes, OnTapAttribute);
            if (popup.FromContentType == WeaponSortContentType.PARTY_EDIT)
                _order.SortKeyGroup.InitPartyEditWeaponSortGroup(filter.SortKey);
            else
                _order.SortKeyGroup.InitGeneralWeaponSortGroup(filter.SortKey);
            _order.SetupSortType(filter.SortType);
            _order.SetupOKButton(OnTapOKButton);
        }
        return base.CreatePopup(data);
    }

    void OnTapAttribute(Attribute attribute, bool isOn) =>
        ExecuteChangeWeaponAttributeRefine(new WeaponAttributeRefineData { Attr = attribute, IsSelected = isOn });

    /// <summary>
    /// Attributes stay empty here, since the controller fills in the ones it has gathered from the
    /// taps.
    /// </summary>
    void OnTapOKButton(Sortkey key, SortType type) => ExecuteWeaponSort(new WeaponFilter { SortKey = key, SortType = type });
}
