namespace Velto;

/// <summary>All characters who have a limit left to break.</summary>
public class CharacterLimitBreakGridListView : Component
{
    [Scene]
    Template<CharacterLimitBreakCharaCell> _cellTemplate;

    [Scene]
    Label _noContentText;

    [Scene]
    VeltoVerticalGridList _grid;

    readonly HashSet<CharacterLimitBreakCharaCell> _cellList = [];

    public void SetUp(
        List<CharacterLimitBreakCharacterData>? charaList,
        Sortkey sortkey,
        Action<CharacterLimitBreakCharaCell>? onClicked,
        Action<CharacterLimitBreakCharaCell>? onLongClicked,
        Action<CharacterLimitBreakCharaCell>? onUpdated
    )
    {
        charaList ??= [];
        _noContentText.SetActive(charaList.Count == 0);
        _grid.Show(
            _cellTemplate,
            charaList,
            (cell, character) =>
            {
                cell.UpdateData(character, sortkey, onUpdated);
                cell.SetClickDelegate(onClicked, onLongClicked);
                _cellList.Add(cell);
            }
        );
    }

    public void DeselectedCells()
    {
        foreach (var cell in _cellList)
            cell.IsSelected = false;
    }
}
