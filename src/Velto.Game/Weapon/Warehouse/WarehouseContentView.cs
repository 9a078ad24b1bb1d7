namespace Velto;

/// <summary>Base of the pages of the shelves: five lists of weapons between a title with a count and the buttons at the foot.</summary>
public abstract class WarehouseContentView : Component, ICultivationFooterDelegate
{
    [Scene]
    protected PageTitle _titleText;

    [Scene]
    protected Label _numberText;

    [Scene]
    protected WeaponPager _pager;

    [Scene]
    protected CultivationFooterView _footer;

    protected IWarehouseDelegate _warehouseDelegate = null!;

    /// <summary>False until the page is built: the lists come earlier.</summary>
    protected bool IsReady => _warehouseDelegate is not null;

    public Routine Init(IWarehouseDelegate warehouseDelegate)
    {
        _warehouseDelegate = warehouseDelegate;
        _footer.Setup(this, warehouseDelegate.GetFilterSortKey());
        _pager.Setup<WarehouseGridListView>(UpdateGrid, warehouseDelegate.OnWeaponCellTap, warehouseDelegate.OnWeaponCellLongTap);
        InitCommonView();
        _pager.Refresh();
        return Routine.Done;
    }

    /// <summary>Title, count and the main button.</summary>
    protected abstract void InitCommonView();

    protected abstract void UpdateGrid(WarehouseGridListView grid, WeaponPosition position);

    public void UpdateSortButtonText()
    {
        if (IsReady)
            _footer.ChangeSortButtonLabel(_warehouseDelegate.GetFilterSortKey());
    }

    protected void ShowShelfNumber() =>
        _titleText.SetTitle(I18nHelper.Get("WAREHOUSE_COMMON_TITLE", _warehouseDelegate.GetSelectWarehouseNumber()));

    protected void ShowNumber(int most) => _numberText.Text = I18nHelper.Get("GROUP_COUNT", _warehouseDelegate.GetWeaponNumber(), most);

    public void OnOKButtonClick() => _warehouseDelegate.OnMainButtonTap();

    public void OnFilterButtonClick() => _warehouseDelegate.OnOpenWeaponSortPopup();

    public void OnBackButtonClick() => _warehouseDelegate.OnBackButtonTap();
}
