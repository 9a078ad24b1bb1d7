namespace Velto;

/// <summary>All characters of the player that his filter lets through.</summary>
public class DeckCharacterGridListView : DeckGridListView
{
    [Scene]
    Template<DeckCharacterCell> _cellTemplate;

    IDeckEditDelegate _deckEditDelegate = null!;
    List<DeckEditCharacterCellData> _characters = [];

    public void Setup(IDeckEditDelegate deckEditDelegate)
    {
        _deckEditDelegate = deckEditDelegate;
        UpdateData();
    }

    public void UpdateData()
    {
        _characters = _deckEditDelegate.GetDeckCharacterEditDataList() ?? [];
        ShowList();
    }

    public override int CellCount(TableView table) => _characters.Count;

    public override TableCell CellAt(TableView table, int index)
    {
        var cell = table.Reuse(_cellTemplate);
        cell.Setup(_deckEditDelegate);
        cell.UpdateData(_characters[index], _deckEditDelegate.GetCharacterListFilter()?.SortKey ?? Sortkey.LEVEL);
        return cell;
    }
}
