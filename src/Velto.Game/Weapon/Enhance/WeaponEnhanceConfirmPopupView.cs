/*
 * Fills the confirmation with a cell for each material and with the skills that may rise, then
 * grows to fit them. The order in CreatePopup matters: the cells and both descriptions have to be
 * in place before FitHeight measures them.
 */
namespace Velto;

/// <summary>What is used up, and which skills may grow by it.</summary>
public class WeaponEnhanceConfirmPopupView : WeaponEnhanceConfirmPopupViewBase
{
    const int MATERIALS_IN_A_ROW = 5;
    const float MATERIAL_ROW = 188,
        MATERIAL_FRAME = 12;

    [Scene]
    Column _parts;

    [Scene]
    SceneObject _materials,
        _materialGrid;

    [Scene]
    Template<ItemCellView> _itemCellTemplate;

    [Scene]
    Template<WeaponCellView> _weaponCellTemplate;

    [Scene]
    SkillUpAutoDesc _autoDesc;

    [Scene]
    SkillUpActiveDesc _activeDesc;

    /// <summary>The popup is open.</summary>
    public Action? OnStart { get; set; }
    /// <summary>
    /// The buttons are keyed by their translated label, so the lookup uses the same translation. It
    /// gives null while there is no template or no such button.
    /// </summary>
    public VeltoButtonBase? TutorialOKButton => _buttonTemplate?.BtnDic.GetValueOrDefault(I18nHelper.Get("OK"));

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("WEAPON_ENHANCE_CONFIRM_TITLE"));
        // Without a base weapon nothing but the title is filled in, and the popup keeps its size.
        if (WeaponEnhanceConfirmPopup is { WeaponBaseData.WeaponData: { } weapon } popup)
        {
            foreach (var item in popup.MaterialItems ?? [])
                ShowItem(item);
            foreach (var material in popup.MaterialWeapons ?? [])
                ShowWeapon(material.WeaponData);
            _autoDesc.Setup(weapon.PassiveSkill, popup.AutoSkillUpProbability);
            _activeDesc.Setup(weapon, popup.AfterWeaponData, popup.MaterialItems);
            FitHeight();
        }
        return base.CreatePopup(data);
    }

    void FitHeight()
    {
        // Rounds up to whole rows: 5 cells give (5 + 4) / 5 = 1 row and 6 cells give 2, so the
        // height below becomes 2 * 188 + 12 = 388. No cells give 0 rows.
        var rows = (_materialGrid.Children.Count + MATERIALS_IN_A_ROW - 1) / MATERIALS_IN_A_ROW;
        _materials.Size = _materials.Size with { Y = rows * MATERIAL_ROW + MATERIAL_FRAME };
        // Has to run between the new height of the materials and the reading of the column's size,
        // which would otherwise be the old one.
        _parts.Arrange();
        SetSize(_bg.Object.Size + new Vector2(0, _parts.Object.Size.Y));
    }

    void ShowItem(IUserItemData item)
    {
        var cell = _itemCellTemplate.Create(_materialGrid);
        cell.UpdateCell((UserItemData)item, ItemThumbData.ThumbSize.Size180, ItemThumbData.ThumbType.SIMPLE);
        cell.UpdateUseQuantity(item.UseQuantity, useSelectedIcon: false);
    }

    void ShowWeapon(IUserWeaponData weapon)
    {
        var thumb = new WeaponThumbData(weapon, WeaponThumbData.Size.SIZE_180, WeaponThumbData.Type.LEVEL);
        _weaponCellTemplate
            .Create(_materialGrid)
            .UpdateCell(
                weapon,
                WeaponCellView.WeaponCellType.MULTI_SELECTABLE,
                thumb,
                onCellClick: null,
                onCellLongClick: null,
                updateCellCallback: null
            );
    }

    protected override void OnStartPopup()
    {
        base.OnStartPopup();
        OnStart?.Invoke();
    }
}
