namespace Velto;

/// <summary>Chooses kinds of presents; for weapons also rarity, attribute and place.</summary>
public class PresentRefinePopupView : PresentRefinePopupViewBase
{
    static readonly Color _switchDisableColor = new(0.5f, 0.5f, 0.5f);

    [Scene]
    SortToggleGroup _categoryContainer;

    [Scene]
    CheckBoxGroup _rarityContainer,
        _attributeContainer,
        _weaponPositionContainer;

    [Scene(3)]
    Label[] _enableSwitchList;

    IEnumerable<CheckBoxButton> CheckBoxes =>
        [.. _rarityContainer.ButtonList, .. _attributeContainer.ButtonList, .. _weaponPositionContainer.ButtonList];

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupButton(PopupFooterButtonType.CONFIRM_OK);
        if (PresentRefinePopup?.Filter is { } filter)
            SetupRefineItems(filter);
        return base.CreatePopup(data);
    }

    void SetupRefineItems(PresentFilter filter)
    {
        _rarityContainer.InitRarityCheckGroup(filter.Raritys, (value, isOn) => Report(value, isOn));
        _attributeContainer.InitAttributeCheckGroup(filter.Attributes, (value, isOn) => Report(value, isOn));
        _weaponPositionContainer.InitWeaponPositionCheckGroup(filter.Positions, (value, isOn) => Report(value, isOn));
        _categoryContainer.InitPresentSortGroup(filter.Category, OnCategory);
        EnableCheckBoxAreas(filter.Category == PresentCategory.WEAPON);
    }

    // The toggle that goes off reports first, so the last word is the new choice's.
    void OnCategory(bool isSelected, PresentCategory category)
    {
        ExecuteChangeCategoryRefine(new() { presentCategory = category, IsSelected = isSelected });
        if (isSelected && category != PresentCategory.WEAPON)
            return;
        EnableCheckBoxAreas(isSelected);
        // What isn't a weapon must not be narrowed by boxes that can't be seen to matter.
        foreach (var box in CheckBoxes)
            Report(box.CheckBoxValueType!, !isSelected || box.IsSelected);
    }

    void Report(Enum value, bool isSelected)
    {
        switch (value)
        {
            case Rarity rarity:
                ExecuteChangeRarityRefine(new() { presentRarityType = rarity, IsSelected = isSelected });
                break;
            case Attribute attribute:
                ExecuteChangeAttributeRefine(new() { presentAttributeType = attribute, IsSelected = isSelected });
                break;
            case WeaponPosition position:
                ExecuteChangeWeaponPartRefine(new() { presentWeaponPositionType = position, IsSelected = isSelected });
                break;
        }
    }

    void EnableCheckBoxAreas(bool enable)
    {
        foreach (var box in CheckBoxes)
            if (enable)
                box.EnableTap();
            else
                box.DisableTap();
        foreach (var label in _enableSwitchList)
            label.Color = enable ? Color.White : _switchDisableColor;
    }
}
