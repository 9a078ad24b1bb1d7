namespace Velto;

/// <summary>The page of the inventory: one grid of characters, or the weapons on their five tabs.</summary>
public class InventoryContentView : Component
{
    const string SORT_BUTTON_PREFIX = "WEAPON_CHARA_SORT_";

    [Scene]
    PageTitle _pageTitle;

    [Scene]
    Label _numberText;

    [Scene]
    SceneObject _characterContainer,
        _weaponContainer,
        _warehouseDepositButtonContainer,
        _sortButtonContainer;

    [Scene]
    InventoryCharacterGridListView _characterListView;

    [Scene]
    WeaponPager _weaponPager;

    MainButton? _warehouseDepositButton;
    HexaButton? _sortButton;
    IInventoryDelegate _inventoryDelegate = null!;

    bool ShowsWeapons => _inventoryDelegate?.GetContentType() == InventoryContentType.WEAPON;

    public Routine Init(IInventoryDelegate inventoryDelegate)
    {
        _inventoryDelegate = inventoryDelegate;
        CreateSortButton();
        _characterContainer.Active = !ShowsWeapons;
        _weaponContainer.Active = ShowsWeapons;
        if (ShowsWeapons)
            InitWeapons();
        else
            InitCharacters();
        return Routine.Done;
    }

    void CreateSortButton()
    {
        if (_sortButton.Live is null)
        {
            _sortButton = CommonUIFactory.Instance.CreateHexaButton(_sortButtonContainer, HexaButton.ButtonWidth.WIDTH_240, "");
            _sortButton.SetIcon(Sprite.Named("glyph_sort")).OnClickHandler = _inventoryDelegate.OnOpenSortPopup;
        }
        UpdateFilter();
    }

    void InitCharacters()
    {
        _pageTitle.SetTitle(I18nHelper.Get("CHARACTER_LIST"));
        _numberText.Text = I18nHelper.Get("MEMBER_COUNT", _inventoryDelegate.GetOwnedNumber());
        _characterListView.Init(_inventoryDelegate);
    }

    void InitWeapons()
    {
        _pageTitle.SetTitle(I18nHelper.Get("WEAPON_LIST"));
        _numberText.Text = I18nHelper.Get("GROUP_COUNT", _inventoryDelegate.GetOwnedNumber(), _inventoryDelegate.GetWeaponBoxLimitNumber());
        _weaponPager.Setup<InventoryWeaponGridListView>(UpdateGrid, _inventoryDelegate.OnCellTap, _inventoryDelegate.OnCellTap);
        _weaponPager.Refresh();
        if (_warehouseDepositButton.Live is not null)
            return;
        var label = I18nHelper.Get("WAREHOUSE_DEPOSIT_BUTTON_TITLE");
        _warehouseDepositButton = CommonUIFactory.Instance.CreateMainButton(
            MainButton.ButtonType.ORANGE,
            _warehouseDepositButtonContainer,
            label
        );
        _warehouseDepositButton.OnClickHandler = _inventoryDelegate.OnOpenWarehouseSelectPopup;
    }

    void UpdateGrid(InventoryWeaponGridListView grid, WeaponPosition position) =>
        grid.UpdateData(_inventoryDelegate.GetWeaponDataListByPosition(position), _inventoryDelegate.GetFilterSortKey());

    public void UpdateFilter() => _sortButton.Live?.SetLabel(I18nHelper.Get(SORT_BUTTON_PREFIX + _inventoryDelegate.GetFilterSortKey()));

    public void UpdateCharacterListView(List<InventoryCharacterCellData> list)
    {
        if (_inventoryDelegate is not null)
            _characterListView.UpdateData(list);
    }

    public void UpdateWeaponListView(WeaponPosition position)
    {
        if (ShowsWeapons && position == _weaponPager.Position)
            _weaponPager.Refresh();
    }
}
