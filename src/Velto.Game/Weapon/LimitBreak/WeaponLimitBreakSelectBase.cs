namespace Velto;

/// <summary>The weapons that have a copy and a limit left, on the tabs of their positions.</summary>
public class WeaponLimitBreakSelectBase : Component, ICultivationFooterDelegate
{
    public delegate List<IUserWeaponData> GetWeaponListDelegate(WeaponPosition position);

    [Scene]
    WeaponPager _pager;

    [Scene]
    CultivationFooterView _footer;

    GetWeaponListDelegate _getDisplayWeaponList = null!;
    Action<WeaponCellView>? _onCellUpdated;
    Action? _onOkButtonClick,
        _onFilterButtonClick,
        _onBackButtonClick;
    Sortkey _sortkey;

    public VeltoTab Tab => _pager.Tab;

    public void Init(
        GetWeaponListDelegate getDisplayWeaponList,
        Action<WeaponCellView> cellClicked,
        Action<WeaponCellView> cellLongClicked,
        Action<WeaponCellView> cellUpdated
    )
    {
        _getDisplayWeaponList = getDisplayWeaponList;
        _onCellUpdated = cellUpdated;
        _pager.Setup<WeaponGridListView>(UpdateWeaponList, cellClicked, cellLongClicked, position => _getDisplayWeaponList(position).Count);
    }

    void UpdateWeaponList(WeaponGridListView grid, WeaponPosition position)
    {
        var isHidden = ServiceContainer.WorkManager.WeaponLimitBreakWork.IsHidden(position);
        grid.NoContentText = I18nHelper.Get(isHidden ? "LIST_NOTHING_MATCHES" : "WEAPON_LIMITBREAK_NOTHING");
        grid.SetupWeaponList(_getDisplayWeaponList(position), WeaponCellView.WeaponCellType.BASE_WEAPON, _sortkey, _onCellUpdated);
    }

    public void SetWeaponPositionMap(Sortkey sortkey)
    {
        _sortkey = sortkey;
        _footer.ChangeSortButtonLabel(sortkey);
        _pager.Refresh();
    }

    public void DeselectCells() => _pager.Grid.DeselectedCells();

    // ---- the buttons

    public void SetFooterDelegate(Action onOkButtonClick, Action onFilterButtonClick, Action onBackButtonClick)
    {
        _onOkButtonClick = onOkButtonClick;
        _onFilterButtonClick = onFilterButtonClick;
        _onBackButtonClick = onBackButtonClick;
        _footer.Setup(this, _sortkey);
    }

    public void EnableFilterButton() => _footer.EnableFilterButton();

    public void DisableFilterButton() => _footer.DisableFilterButton();

    public void EnableFooterOKButton() => _footer.EnableOKButton();

    public void DisableFooterOKButton() => _footer.DisableOKButton();

    public virtual void OnOKButtonClick() => _onOkButtonClick?.Invoke();

    public virtual void OnFilterButtonClick() => _onFilterButtonClick?.Invoke();

    public virtual void OnBackButtonClick() => _onBackButtonClick?.Invoke();
}
