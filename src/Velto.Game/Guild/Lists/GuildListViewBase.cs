namespace Velto;

/// <summary>One scrolling list of members, guilds or ropes, and a word when there are none.</summary>
public class GuildListViewBase : GuildSubContentBase, ICellSource
{
    [Scene]
    VeltoVerticalList _verticalList;

    [Scene]
    Label _emptyText;

    List<IGuildCellData> _guildCellDataList = [];
    GuildCellBase? _guildCellTemplate; // never shown: it answers for the sizes
    Func<GuildCellBase>? _takeCell;
    IGuildCellDelegate? _target;

    public virtual void Setup<TData, TCell>(List<TData>? cellDataList, Template<TCell> cellTemplate, IGuildCellDelegate? target)
        where TCell : GuildCellBase, new()
    {
        _guildCellTemplate = new TCell();
        _takeCell = () => _verticalList.Reuse(cellTemplate);
        _target = target;
        UpdateData(cellDataList);
        _verticalList.Setup(this);
    }

    /// <summary>The rows stay as they are until the list is reloaded.</summary>
    public void UpdateData<T>(List<T>? cellDataList)
    {
        _guildCellDataList = [.. (cellDataList ?? []).OfType<IGuildCellData>()];
        _emptyText.Object.Active = _guildCellDataList.Count == 0;
    }

    public void RequestReloadData() => _verticalList.RequestReloadData();

    public void ReloadData() => _verticalList.ReloadData();

    public void SetFlickAction(Action<VeltoFlick.FlickDirection> onFlick) => _verticalList.SetEvent(onFlick);

    public void SetActiveScroll(bool active) => _verticalList.SetEnabledScrollRect(active);

    public void SetEmptyMessage(string message) => _emptyText.Text = message;

    public virtual int CellCount(TableView table) => _guildCellDataList.Count;

    public virtual Vector2 CellSize(TableView table, int index) =>
        _guildCellTemplate?.GetCellSize(_guildCellDataList.GetSafeValue(index)) ?? default;

    public virtual TableCell? CellAt(TableView table, int index)
    {
        if (_takeCell?.Invoke() is not { } cell)
            return null;
        cell.Setup(_target);
        cell.UpdateData(_guildCellDataList.GetSafeValue(index));
        return cell;
    }
}
