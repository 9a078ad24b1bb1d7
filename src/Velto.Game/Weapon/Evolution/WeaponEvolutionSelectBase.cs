namespace Velto;

/// <summary>The weapons that have an evolution before them, on the tabs of their positions. A tab counts those that could evolve now.</summary>
public class WeaponEvolutionSelectBase : Component
{
    public delegate List<IUserWeaponData> GetWeaponListDelegate(WeaponPosition position);

    [Scene]
    WeaponPager _pager;

    readonly HashSet<string> _ready = [];
    GetWeaponListDelegate _getDisplayWeaponList = static _ => [];
    string? _currentSelectedCellID;
    Sortkey _sortkey;

    public VeltoTab Tab => _pager.Tab;

    /// <summary>Of the weapon whose cell is marked, wherever it is shown.</summary>
    public string? CurrentSelectedCellID
    {
        set
        {
            _currentSelectedCellID = value;
            _pager.Grid.UpdateCells();
        }
    }

    public void Init(GetWeaponListDelegate getDisplayWeaponList, Action<WeaponCellView> cellClicked, Action<WeaponCellView> cellLongClicked)
    {
        _getDisplayWeaponList = getDisplayWeaponList;
        _pager.Setup<WeaponEvolutionGridListView>(UpdateWeaponList, cellClicked, cellLongClicked, CountReady);
    }

    public void SetWeaponPositionMap(Sortkey sortkey)
    {
        _sortkey = sortkey;
        FindReady();
        _pager.Refresh();
    }

    // Asked once for each price: a thousand weapons have few, and a scrolling list would ask without end.
    void FindReady()
    {
        _ready.Clear();
        foreach (
            var samePrice in _getDisplayWeaponList(WeaponPosition.ALL)
                .GroupBy(static weapon => (weapon.EvolutionUserConsumptionSetId, weapon.Rarity))
        )
            if (samePrice.First().CanEvolution)
                _ready.UnionWith(samePrice.Select(static weapon => weapon.UserWeaponId));
    }

    bool IsReady(IUserWeaponData weapon) => _ready.Contains(weapon.UserWeaponId);

    int CountReady(WeaponPosition position) => _getDisplayWeaponList(position).Count(IsReady);

    void UpdateWeaponList(WeaponEvolutionGridListView grid, WeaponPosition position)
    {
        grid.IsReady = IsReady;
        var isHidden = ServiceContainer.WorkManager.WeaponEvolutionWork.IsHidden(position);
        grid.NoContentText = I18nHelper.Get(isHidden ? "LIST_NOTHING_MATCHES" : "WEAPON_EVOLUTION_NOTHING");
        grid.SetupWeaponList(
            _getDisplayWeaponList(position),
            WeaponCellView.WeaponCellType.BASE_WEAPON,
            _sortkey,
            WeaponCellUpdateCallback
        );
    }

    void WeaponCellUpdateCallback(WeaponCellView cell)
    {
        var isSelected = !string.IsNullOrEmpty(_currentSelectedCellID) && cell.WeaponData.UserWeaponId == _currentSelectedCellID;
        if (cell.IsSelected != isSelected)
            cell.IsSelected = isSelected;
    }
}
