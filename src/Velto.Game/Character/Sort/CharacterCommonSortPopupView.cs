/*
 * Fills the sort popup from the view model's filter and turns taps into commands. CreatePopup has
 * the filter loaded, then sets up the boxes, the sort key, the direction and the OK button. A tap
 * on a box is sent at once, the order only with OK.
 */
namespace Velto;

/// <summary>Check boxes for attributes and specialities above the choice of an order.</summary>
public class CharacterCommonSortPopupView : CharacterCommonSortPopupViewBase
{
    [Scene]
    CheckBoxGroup _attributeContainer,
        _skillContainer;

    [Scene]
    SortOrderPanel _order;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("SORT_POPUP_TITLE"));
        // Has to run before the filter is read: the controller may put in another one here, and
        // copies the ticks that the taps will change.
        ExecuteReloadCharacterCommonSortFilter();
        if (CharacterCommonSortPopup?.Filter is { } filter)
        {
            SetupAttributeButton(filter);
            SetupSkillButton(filter);
            SetupSortKey(filter);
            _order.SetupSortType(filter.SortType);
            _order.SetupOKButton(OnTapOKButton);
        }
        return base.CreatePopup(data);
    }

    void SetupAttributeButton(CharacterCommonFilter filter) =>
        _attributeContainer.InitAttributeCheckGroup(
            filter.Attributes,
            (attribute, isOn) =>
                ExecuteChangeCharacterCommonAttributeRefine(new CharacterAttributeRefineData { Attr = attribute, IsSelected = isOn })
        );

    void SetupSkillButton(CharacterCommonFilter filter) =>
        _skillContainer.InitSpecialitySkillCheckGroup(
            filter.Skills,
            (skill, isOn) => ExecuteChangeCharacterCommonSkillRefine(new CharacterSkillRefineData { Skill = skill, IsSelected = isOn })
        );

    void SetupSortKey(CharacterCommonFilter filter) => _order.SortKeyGroup.InitCharacterSortGroup(filter.SortKey);

    /// <summary>
    /// Carries only the order. The controller takes the ticks from its own copy and doesn't read
    /// those of this filter.
    /// </summary>
    void OnTapOKButton(Sortkey key, SortType type) =>
        ExecuteCharacterCommonSort(new CharacterCommonFilter { SortKey = key, SortType = type });
}
