namespace Velto;

/// <summary>Check boxes for the attributes and for the passive skill, above the choice of an order.</summary>
public class WeaponEnhanceMaterialSortPopupView : WeaponEnhanceMaterialSortPopupViewBase
{
    [Scene]
    CheckBoxGroup _attributeContainer;

    [Scene]
    SceneObject _skillCheckBoxAnchor;

    [Scene]
    SortOrderPanel _order;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("SORT_POPUP_TITLE"));
        ExecuteReloadWeaponMaterialSortFilter();
        if (WeaponEnhanceMaterialSortPopup is { Filter: { } filter })
        {
            _attributeContainer.InitAttributeCheckGroup(filter.Attributes, OnTapAttribute);
            SetupSkillButton(filter);
            _order.SortKeyGroup.InitGeneralWeaponSortGroup(filter.SortKey);
            _order.SetupSortType(filter.SortType);
            _order.SetupOKButton(OnTapOKButton);
        }
        return base.CreatePopup(data);
    }

    void SetupSkillButton(WeaponMaterialFilter filter)
    {
        const WeaponMaterialSkillRefineType kind = WeaponMaterialSkillRefineType.SAME_AUTO_SKILL;
        CommonUIFactory.Instance.CreateCheckBoxButton(
            CheckBoxButton.ButtonType.NORMAL,
            Attribute.NONE,
            _skillCheckBoxAnchor,
            kind,
            CheckBoxButton.ButtonWidth.WIDTH_920,
            I18nHelper.Get($"{kind}"),
            filter.SameSkills.Contains(kind),
            isOn => ExecuteChangeWeaponMaterialSkillRefine(new WeaponMaterialSkillRefineData { skillType = kind, IsSelected = isOn })
        );
    }

    void OnTapAttribute(Attribute attribute, bool isOn) =>
        ExecuteChangeWeaponMaterialAttributeRefine(new WeaponAttributeRefineData { Attr = attribute, IsSelected = isOn });

    void OnTapOKButton(Sortkey key, SortType type) =>
        ExecuteWeaponMaterialSort(new WeaponMaterialFilter { SortKey = key, SortType = type });
}
