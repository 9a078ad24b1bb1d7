/*
 * Offers the materials a weapon can use up on three tabs and turns the player's taps into
 * commands. Init builds the lists once and asks for a reload; when IsReloaded turns true, Fill
 * loads the tab that is open. A tap runs a select or deselect command instead of writing to the
 * view model, and a change of AddParameterData then brings the selection, description, OK button
 * and cells into line. SetParentContentComponent has to come before that change, because its
 * handler writes to the information panel.
 */
namespace Velto;

/// <summary>Polish, notes and weapons on three tabs, of which ten may be chosen together.</summary>
public class WeaponEnhanceSelectMaterialsView : WeaponEnhanceSelectMaterialsViewBase, ICultivationFooterDelegate
{
    /// <summary>Their names are the captions' keys.</summary>
    public enum WeaponEnhanceMaterialDisplayType
    {
        /// <summary>
        /// The order of these members is the order of the tabs: captions are built from the names,
        /// and the tab's index is cast back to this type. Index 2 is therefore WEAPON, and moving a
        /// member moves its tab.
        /// </summary>
        ENHANCE_EXP_ITEM,
        SKILLUP_MATERIAL,
        WEAPON,
    }

    const int SELECT_MAX_COUNT = 10;

    [Scene]
    CultivationFooterView _footer;

    [Scene]
    SlidingTabs _tab;

    [Scene]
    Template<ItemSelectMiniPopup> _itemSelectMiniPopupTemplate;

    readonly WeaponSelection _selection = new(SELECT_MAX_COUNT, keepsLocked: true);
    WeaponCultivationInformation _cultivationInfo = null!;
    /// <summary>
    /// Both stay null until CreateLists has run, so the tutorial's thumb and DisableScroll can be
    /// used only after Init.
    /// </summary>
    ItemGridListView _itemListContainer = null!,
        _skillUpMaterialListContainer = null!;
    WeaponEnhanceMaterialGridListView? _weaponListContainer;
    ItemSelectMiniPopup? _itemSelectMiniPopup;

    WeaponEnhanceSelectMaterialsViewModel Model => WeaponEnhanceSelectMaterials!;
    WeaponEnhanceMaterialDisplayType DisplayType => (WeaponEnhanceMaterialDisplayType)_tab.Index;
    static bool IsInLesson => TutorialView.Instance?.IsForceTutorial() == true;

    public VeltoButtonBase? TutorialEnhanceMaterialThumb => _itemListContainer.GetTutorialEnhanceMaterialThumb();
    public VeltoButtonBase TutorialOKButton => _footer.OkButton;

    public void DisableScroll() => _itemListContainer.DisableScroll();

    public void SetParentContentComponent(WeaponCultivationInformation cultivationInfo) => _cultivationInfo = cultivationInfo;

    /// <summary>Each time it slides in. The list that was shown last is shown again.</summary>
    public void Init()
    {
        // The weapon list stands for all three here, so a later slide-in reuses the lists that
        // exist.
        if (_weaponListContainer.Live is null)
            CreateLists();
        ExecuteWeaponEnhanceMaterialReload();
        _footer.Setup(this, Model.Sortkey);
    }

    void CreateLists()
    {
        _itemListContainer = CreateItems();
        _skillUpMaterialListContainer = CreateItems();
        // Created after the two item lists on purpose of order: Init and AddParameterDataChanged
        // test only this field, and take a live weapon list to mean that the others exist too.
        _weaponListContainer = Template.For<WeaponEnhanceMaterialGridListView>().Create(_tab.Pages);
        _weaponListContainer.SetupCellTappedDelegate(WeaponCellClicked, WeaponCellLongClicked);
        _tab.ListenTo(_weaponListContainer.Grid);
        _skillUpMaterialListContainer.SetActive(false);
        _weaponListContainer.SetActive(false);
        // The callback fills the list that belongs to the index and returns its object as the page
        // to show.
        _tab.Setup(
            [.. Enum.GetNames<WeaponEnhanceMaterialDisplayType>().Select(static key => I18nHelper.Get(key))],
            index => Fill((WeaponEnhanceMaterialDisplayType)index),
            null
        );

        ItemGridListView CreateItems()
        {
            var list = Template.For<ItemGridListView>().Create(_tab.Pages);
            list.SetupCellTappedDelegate(ItemCellClicked, ItemCellLongClicked);
            _tab.ListenTo(list.Grid);
            return list;
        }
    }

    // ---- the lists

    SceneObject Fill(WeaponEnhanceMaterialDisplayType type)
    {
        if (type == WeaponEnhanceMaterialDisplayType.WEAPON)
        {
            var grid = _weaponListContainer!;
            grid.SetupWeaponList(Model.DisplayedWeapons, WeaponCellView.WeaponCellType.MULTI_SELECTABLE, Model.Sortkey, _selection.Mark);
            _footer.EnableFilterButton();
            _footer.ChangeSortButtonLabel(Model.Sortkey);
            return grid.Object;
        }
        // Sorting and filtering apply to weapons only, so both item tabs switch the button off and
        // the weapon tab switches it on again.
        _footer.DisableFilterButton();
        var isPolish = type == WeaponEnhanceMaterialDisplayType.ENHANCE_EXP_ITEM;
        var items = isPolish ? _itemListContainer : _skillUpMaterialListContainer;
        items.SetupItemList(isPolish ? Model.DisplayedItems : Model.DisplayedSkillUpMaterials, ItemCellUpdateCallback);
        return items.Object;
    }

    protected override void IsReloadedChanged(bool value)
    {
        if (!value)
            return;
        // Reset before filling, so that the next reload is a change from false to true again. If
        // the reset calls this method once more, the check above ends that call.
        Model.IsReloaded = false;
        Fill(DisplayType);
    }

    protected override void IsAPIExecutedChanged(bool value)
    {
        if (value)
            Model.IsAPIExecuted = false;
    }

    void ItemCellUpdateCallback(ItemCellView cell)
    {
        var chosen = Chosen(cell.ItemData);
        if (chosen is null)
            cell.IsSelected = false;
        else
            cell.UpdateUseQuantity(chosen.UseQuantity, useSelectedIcon: true);
        // Once the limit is reached, items not yet chosen are disabled, while chosen ones stay
        // enabled so that their amount can still be changed.
        cell.IsDisabled = _selection.IsFull && chosen is null;
    }

    IUserItemData? Chosen(IUserItemData? item)
    {
        // Items are matched by ItemId, and the entry from SelectedItems is returned because its
        // UseQuantity is the chosen amount. With no list the comparison with null is false, so the
        // loop is skipped and the result is null.
        for (var i = 0; i < Model.SelectedItems?.Count; i++)
            if (Model.SelectedItems[i].ItemId == item?.ItemId)
                return Model.SelectedItems[i];
        return null;
    }

    // ---- choosing

    void ItemCellClicked(ItemCellView cell)
    {
        if (cell.ItemData is not { } item)
            return;
        // Three cases: a forced tutorial picks the item at once and marks its cell with 1; a full
        // selection turns a tap on an unchosen item into a long tap, which shows its details;
        // otherwise a popup asks for the amount.
        if (IsInLesson)
        {
            cell.UpdateUseQuantity(1, useSelectedIcon: true);
            ExecuteWeaponEnhanceSelectMaterialItem(item);
        }
        else if (_selection.IsFull && Chosen(item) is null)
            ItemCellLongClicked(cell);
        else
        {
            // Kept in a field so that the Android back button can close it before it leaves the
            // screen.
            _itemSelectMiniPopup = _itemSelectMiniPopupTemplate.Create(Object);
            _itemSelectMiniPopup.Show(item, Model.AddParameterData!, ExecuteWeaponEnhanceSelectMaterialItem);
        }
    }

    void ItemCellLongClicked(ItemCellView cell)
    {
        if (!IsInLesson && cell.ItemData is { } item)
            ExecuteWeaponEnhanceShowItemDetail(item);
    }

    void WeaponCellClicked(WeaponCellView cell)
    {
        // The cast relies on the weapon list being made of WeaponEnhanceMaterialCellView cells.
        // The data is read before Tap, so selecting and deselecting work on the same material.
        var material = ((WeaponEnhanceMaterialCellView)cell).EnhanceData;
        _selection.Tap(
            cell,
            _ => ExecuteWeaponEnhanceSelectMaterialWeapon(material),
            _ => ExecuteWeaponEnhanceDeselectMaterialWeapon(material)
        );
    }

    void WeaponCellLongClicked(WeaponCellView cell) => ExecuteWeaponEnhanceShowMaterialWeaponDetailPopup(cell.WeaponData);

    protected override void AddParameterDataChanged(IAddParamWeaponData? value)
    {
        if (value is null || _weaponListContainer.Live is not { } weapons)
            return;
        // The selection is updated first, because the description, the OK button and the cells
        // below are worked out from it.
        _selection.Show(Model.SelectedWeapons?.Select(static material => material.WeaponData));
        // Counts entries, not amounts: one item used five times and another used twice give 2, not
        // 7.
        _selection.Others = Model.SelectedItems?.Count ?? 0;
        ChangeDescription();
        ChangeOkButtonActive();
        if (Model.Target is { WeaponData: var target })
        {
            _cultivationInfo.UpdateParamBox(value, target);
            _cultivationInfo.UpdateLevelContainer(target, value);
        }
        UpdateCellState(weapons);
    }

    void ChangeDescription() => _cultivationInfo.UpdateDescription(_selection.Describe("WEAPON_MATERIAL_SELECT_DIRECTION"));

    void ChangeOkButtonActive()
    {
        if (_selection.Count > 0)
            _footer.EnableOKButton();
        else
            _footer.DisableOKButton();
    }

    void UpdateCellState(WeaponEnhanceMaterialGridListView weapons)
    {
        // Hidden tabs are refreshed as well, since a choice on one tab can fill the shared limit
        // and so disable cells on the others.
        _itemListContainer.UpdateCells();
        _skillUpMaterialListContainer.UpdateCells();
        weapons.UpdateCells();
    }

    // ---- the buttons

    public void OnOKButtonClick() => ExecuteWeaponEnhanceShowConfirmPopup();

    public void OnFilterButtonClick() => ExecuteWeaponEnhanceShowSortMaterialPopup();

    public void OnBackButtonClick() => ExecuteWeaponEnhanceBackToSelect();

    public void OnTappedAndroidBackButton()
    {
        // While the amount popup is open, back only hides it; the next press leaves the screen.
        if (_itemSelectMiniPopup.Live is { } amount)
            amount.Hide();
        else
            OnBackButtonClick();
    }
}
