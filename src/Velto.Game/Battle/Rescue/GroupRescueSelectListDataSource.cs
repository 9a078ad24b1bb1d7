namespace Velto;

/// <summary>The list of the player's groups, in which those that have been called are covered.</summary>
public class GroupRescueSelectListDataSource : Component, ICellSource
{
    static readonly Vector2 CELL_SIZE = new(1000, 300);

    [Scene]
    VeltoVerticalList list;
    List<UserChatGroupData>? _userChatGroupList;
    List<string> _selectedGroupIdList = [];
    Action<ChatGroupCell>? _onGroupCellTappedHandler;

    public void Setup(
        List<UserChatGroupData>? chatGroupDataList,
        List<string>? selectedGroupIdList,
        Action<ChatGroupCell> onGroupCellTappedHandler
    )
    {
        _userChatGroupList = chatGroupDataList;
        _selectedGroupIdList = selectedGroupIdList ?? [];
        _onGroupCellTappedHandler = onGroupCellTappedHandler;
        list.Setup(this);
    }

    public int CellCount(TableView table) => _userChatGroupList?.Count ?? 0;

    public Vector2 CellSize(TableView table, int index) => CELL_SIZE;

    public TableCell CellAt(TableView table, int index)
    {
        var cell = table.Reuse<ChatGroupCell>();
        var group = _userChatGroupList![index];
        group.latestMessage = I18nHelper.Get("GROUP_RESCUE_LATEST_MESSAGE");
        cell.UpdateGroupData(group);
        cell.HideTimeStamp();
        cell.Button.OnClickHandler = () => Select(cell);
        SetEnabledCellCover(cell, _selectedGroupIdList.Contains(cell.GroupId));
        return cell;
    }

    public void SetEnabledCellCover(ChatGroupCell cell, bool enabled)
    {
        var cover = cell.RootRectTr.AllBelow<InGameGroupRescueCellCover>().FirstOrDefault();
        if (!enabled)
            cover?.Reset();
        else if (cover is null)
            cell.RootRectTr.AddChild<InGameGroupRescueCellCover>().Init(cell);
        else
            cover.SetVisible();
    }

    void Select(ChatGroupCell cell)
    {
        _selectedGroupIdList.Add(cell.GroupId);
        _onGroupCellTappedHandler.SafeInvoke(cell);
        SetEnabledCellCover(cell, true);
    }
}
