namespace Velto;

/// <inheritdoc cref="ChatGroupMainViewModel"/>
public class ChatGroupMainView : ChatGroupMainViewBase, ICellSource
{
    [Scene]
    VeltoVerticalList _tableView;

    [Scene]
    VeltoButtonBase _createGroupButton;

    [Scene]
    SceneObject _noGroupTxt;

    readonly List<UserChatGroupData> _list = [];

    protected override void Bind()
    {
        base.Bind();
        _tableView.Source = this;
        _createGroupButton.OnClickHandler = ExecuteCreateGroup;
    }

    protected override void ChatGroupMainDataChanged(ChatGroupMainData? value)
    {
        if (value is not null)
            UpdateList(value.groupDataList);
    }

    /// <summary>Who has spoken last stands first, and where nobody has spoken yet last.</summary>
    void UpdateList(List<UserChatGroupData> list)
    {
        _noGroupTxt.Active = list.Count == 0;
        _list.Clear();
        _list.AddRange(list.OrderByDescending(static group => group.latestTimeStamp));
        _tableView.Reload();
        _createGroupButton.Object.Active = true;
    }

    public int CellCount(TableView table) => _list.Count;

    public Vector2 CellSize(TableView table, int index) => new(1020, 300);

    public TableCell CellAt(TableView table, int index)
    {
        var cell = table.Reuse<ChatGroupCell>();
        cell.UpdateGroupData(_list[index]);
        cell.Button.OnClickHandler = () => ExecuteSelectChatGroup(cell.GroupId);
        return cell;
    }
}
