namespace Velto;

/// <summary>The player's weapons for one slot.</summary>
public class DeckEditWeaponGridListView : DeckGridListView
{
    [Scene]
    Template<DeckEditWeaponListCell> _cellTemplate;

    IDeckEditWeaponContainerDelegate _deckEditWeaponContainerDelegate = null!;
    List<DeckEditWeaponCellData> _cellDataList = [];

    public VeltoFlick Flick => _gridList.Object.GetOrAdd<VeltoFlick>();

    public void Setup(IDeckEditWeaponContainerDelegate deckEditWeaponContainerDelegate) =>
        _deckEditWeaponContainerDelegate = deckEditWeaponContainerDelegate;

    public void UpdateData(List<DeckEditWeaponCellData>? cellDataList)
    {
        _cellDataList = cellDataList ?? [];
        ShowList();
    }

    public override int CellCount(TableView table) => _cellDataList.Count;

    public override TableCell CellAt(TableView table, int index)
    {
        var cell = table.Reuse(_cellTemplate);
        cell.Setup(_deckEditWeaponContainerDelegate);
        cell.UpdateData(_cellDataList[index], _deckEditWeaponContainerDelegate.GetWeaponListFilter()?.SortKey ?? Sortkey.LEVEL);
        return cell;
    }
}
