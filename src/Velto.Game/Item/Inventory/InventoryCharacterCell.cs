namespace Velto;

/// <summary>A character of the player, with a mark when it sits in a party.</summary>
public class InventoryCharacterCell : TableCell
{
    const CharaThumbData.Size SIZE = CharaThumbData.Size.SIZE_210;

    [Scene]
    SceneObject _thumbContainer;

    readonly CharaThumbData _thumbData = new();
    CharaThumb? _thumb;
    Action<InventoryCharacterCell>? _tapCellAction;

    public InventoryCharacterCellData CellData { get; private set; } = null!;
    public CharaThumb Thumb => _thumb.Live ?? (_thumb = CreateThumb());

    // The handlers stay: what they do follows the cell's data.
    CharaThumb CreateThumb()
    {
        var thumb = CommonUIFactory.Instance.CreateCharaThumb(SIZE, _thumbContainer);
        thumb.Button?.OnClickHandler = thumb.Button.OnLongClickHandler = () => _tapCellAction?.Invoke(this);
        return thumb;
    }

    public void UpdateData(InventoryCharacterCellData cellData, Sortkey filterSortKey, Action<InventoryCharacterCell>? tapCellAction)
    {
        CellData = cellData;
        _tapCellAction = tapCellAction;
        _thumbData.SetValue(cellData.CharacterData, SIZE, CharaThumbData.ResolveTypeFromSortKey(filterSortKey));
        Thumb.UpdateData(_thumbData, null);
        Thumb.SetOrganizedIcon(cellData.Installed);
    }
}
