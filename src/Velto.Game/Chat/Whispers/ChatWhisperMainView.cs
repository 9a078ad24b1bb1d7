namespace Velto;

/// <inheritdoc cref="ChatWhisperMainViewModel"/>
public class ChatWhisperMainView : ChatWhisperMainViewBase, ICellSource
{
    [Scene]
    VeltoVerticalList _tableView;

    [Scene]
    SceneObject _noWhisperTxt;

    List<ChatWhisperRoomData> _list = [];

    protected override void Bind()
    {
        base.Bind();
        _tableView.Source = this;
    }

    protected override void ChatWhisperMainDataChanged(ChatWhisperMainData? value)
    {
        if (value is not null)
            UpdateList(value.roomList);
    }

    public void UpdateList(List<ChatWhisperRoomData>? list)
    {
        _noWhisperTxt.Active = list is not { Count: > 0 };
        if (list is not { Count: > 0 })
            return;
        _list = [.. list.OrderByDescending(static room => room.GetUpdateTime())];
        _tableView.Reload();
    }

    public int CellCount(TableView table) => _list.Count;

    public Vector2 CellSize(TableView table, int index) => index < _list.Count ? new(1080, 300) : default;

    public TableCell? CellAt(TableView table, int index)
    {
        if (index >= _list.Count)
            return null;
        var cell = table.Reuse<ChatWhisperCell>();
        cell.UpdateData(_list[index]);
        cell.Button.OnClickHandler = () => ExecuteSelectWhisperRoom(cell.UserId);
        return cell;
    }
}
