namespace Velto;

/// <summary>The weapons of one position, on a shelf or among the player's own. An empty shelf offers a way on.</summary>
public class WarehouseGridListView : WeaponGridListView
{
    [Scene]
    MainButton _inductionButton;

    public Action? OnInductionButtonTap
    {
        set => _inductionButton.OnClickHandler = value;
    }

    public void UpdateData(
        List<IUserWeaponData> dataList,
        NoContentTextType textType,
        Sortkey sortkey,
        Action<WeaponCellView>? onCellUpdated
    )
    {
        var isWholeShelfEmpty = textType == NoContentTextType.INDUCTUION;
        NoContentText = I18nHelper.Get(isWholeShelfEmpty ? "WAREHOUSE_GRID_INDUCTION_TEXT" : "WAREHOUSE_GRID_NO_CONTENT_TEXT");
        _inductionButton.SetActive(isWholeShelfEmpty && dataList.Count == 0);
        SetupWeaponList(dataList, WeaponCellView.WeaponCellType.MULTI_SELECTABLE, sortkey, onCellUpdated);
    }
}
