namespace Velto;

/// <summary>A grid of weapons that scrolls. It remembers the cells it has shown, so that a screen can grey them or take their ticks away at once.</summary>
/// <remarks>
/// A grid of other cells is a class that derives from this one, with a layout of one line: <c>_cellTemplate use:WeaponEvolutionCellView</c>.
/// For one that stands in five positions see <see cref="WeaponPager"/>, for what is chosen <see cref="WeaponSelection"/>.
/// </remarks>
public class WeaponGridListView : Component, ICellSource
{
    const float CELL_HEIGHT = 210;

    [Scene]
    Template<WeaponCellView> _cellTemplate;

    [Scene]
    VeltoVerticalGridList _grid;

    [Scene]
    Label _noWeaponListText;

    readonly HashSet<WeaponCellView> _cellList = [];
    IReadOnlyList<IUserWeaponData> _userWeaponList = [];
    WeaponCellView.WeaponCellType _selectType;
    Sortkey _sortkey;
    Action<WeaponCellView>? _onCellUpdated,
        _onCellClicked,
        _onCellLongClicked;

    public VeltoVerticalGridList Grid => _grid;

    /// <summary>What stands in place of an empty list.</summary>
    public string NoContentText
    {
        set => _noWeaponListText.Text = value;
    }

    public void SetupCellTappedDelegate(Action<WeaponCellView>? cellClickedDelegate, Action<WeaponCellView>? cellLongClickedDelegate)
    {
        _onCellClicked = cellClickedDelegate;
        _onCellLongClicked = cellLongClickedDelegate;
    }

    /// <param name="onCellUpdated">Marks a cell as chosen or greyed whenever it is filled.</param>
    public void SetupWeaponList(
        IReadOnlyList<IUserWeaponData>? weaponList,
        WeaponCellView.WeaponCellType type,
        Sortkey sortkey,
        Action<WeaponCellView>? onCellUpdated
    )
    {
        _userWeaponList = weaponList ?? [];
        _selectType = type;
        _sortkey = sortkey;
        _onCellUpdated = onCellUpdated;
        _grid.Setup(this);
        if (_userWeaponList.Count == 0)
            ShowNoContentText();
        else
            HideNoContentText();
    }

    public int CellCount(TableView table) => _userWeaponList.Count;

    public Vector2 CellSize(TableView table, int index) => new(CELL_HEIGHT);

    public TableCell CellAt(TableView table, int index)
    {
        var cell = table.Reuse(_cellTemplate);
        BeforeUpdate(cell, index);
        cell.UpdateCell(_userWeaponList[index], _selectType, _sortkey, _onCellClicked, _onCellLongClicked, _onCellUpdated);
        _cellList.Add(cell);
        return cell;
    }

    /// <summary>For what a cell must know besides its weapon.</summary>
    protected virtual void BeforeUpdate(WeaponCellView cell, int index) { }

    /// <summary>Marks all cells again, after the choice has changed.</summary>
    public void UpdateCells()
    {
        foreach (var cell in _cellList)
            _onCellUpdated?.Invoke(cell);
    }

    /// <param name="flg">The choice is full. Locked weapons are always grey.</param>
    public void GrayoutCells(bool flg)
    {
        foreach (var cell in _cellList)
            cell.IsDisabled = cell.WeaponData.IsLock || (flg && !cell.IsSelected);
    }

    public void DeselectedCells()
    {
        foreach (var cell in _cellList)
            cell.IsSelected = false;
    }

    /// <summary>After the grid has slid out. Fill it again before it comes back.</summary>
    public void DeactivateCells()
    {
        foreach (var cell in _cellList)
            cell.SetActive(false);
        _cellList.Clear();
    }

    public void ShowNoContentText() => _noWeaponListText.SetActive(true);

    public void HideNoContentText() => _noWeaponListText.SetActive(false);

    /// <summary>The first weapon, for lessons that point at it.</summary>
    public VeltoButtonBase? GetTutorialWeaponThumb()
    {
        if (_grid.CellAt(0) is WeaponCellView cell)
            return cell.Thumb?.Button;
        Log.Error("WeaponCell is null");
        return null;
    }

    public void DisableScroll() => _grid.Vertical = false;
}
