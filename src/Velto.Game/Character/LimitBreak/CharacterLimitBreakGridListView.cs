namespace Velto;

/// <summary>All characters who have a limit left to break.</summary>
public class CharacterLimitBreakGridListView : Component, ICellSource
{
    const float CELL_HEIGHT = 210;

    [Scene]
    Template<CharacterLimitBreakCharaCell> _cellTemplate;

    [Scene]
    Label _noContentText;

    [Scene]
    VeltoVerticalGridList _grid;

    readonly HashSet<CharacterLimitBreakCharaCell> _cellList = [];
    List<CharacterLimitBreakCharacterData> _list = [];
    Sortkey _sortkey;
    Action<CharacterLimitBreakCharaCell>? _onClicekd,
        _onLongClicekd,
        _onCellUpdated;

    public void SetUp(
        List<CharacterLimitBreakCharacterData>? charaList,
        Sortkey sortkey,
        Action<CharacterLimitBreakCharaCell>? onClicked,
        Action<CharacterLimitBreakCharaCell>? onLongClicked,
        Action<CharacterLimitBreakCharaCell>? onUpdated
    )
    {
        _list = charaList ?? [];
        _sortkey = sortkey;
        _onClicekd = onClicked;
        _onLongClicekd = onLongClicked;
        _onCellUpdated = onUpdated;
        _noContentText.SetActive(_list.Count == 0);
        _grid.Setup(this);
    }

    public void DeselectedCells()
    {
        foreach (var cell in _cellList)
            cell.IsSelected = false;
    }

    public int CellCount(TableView table) => _list.Count;

    public Vector2 CellSize(TableView table, int index) => new(CELL_HEIGHT);

    public TableCell CellAt(TableView table, int index)
    {
        var cell = table.Reuse(_cellTemplate);
        cell.UpdateData(_list[index], _sortkey, _onCellUpdated);
        cell.SetClickDelegate(_onClicekd, _onLongClicekd);
        _cellList.Add(cell);
        return cell;
    }
}
