namespace Velto;

/// <summary>Base of the grids from which the player picks characters, weapons and skills.</summary>
public abstract class DeckGridListView : Component, ICellSource
{
    const float CELL_SIZE = 180;
    static readonly Vector2 CELL_SIZE_VECTOR = new(CELL_SIZE);

    [Scene]
    protected VeltoVerticalGridList _gridList;

    [Scene]
    protected Label _noContentText;

    protected override void OnWake() => _gridList.Setup(this);

    public void RefreshListData() => _gridList.RequestReloadData();

    /// <summary>After the list has changed.</summary>
    protected void ShowList()
    {
        _noContentText.SetActive(CellCount(_gridList) == 0);
        RefreshListData();
    }

    public abstract int CellCount(TableView table);

    public Vector2 CellSize(TableView table, int index) => CELL_SIZE_VECTOR;

    public abstract TableCell? CellAt(TableView table, int index);
}
