namespace Velto;

/// <summary>The list of the player's groups, in which those that have been called are covered.</summary>
public class GroupRescueSelectListDataSource : Component
{
    [Scene]
    VeltoVerticalList list;
    List<string> _selectedGroupIdList = [];
    Action<ChatGroupCell>? _onGroupCellTappedHandler;

    public void Setup(
        List<UserChatGroupData>? chatGroupDataList,
        List<string>? selectedGroupIdList,
        Action<ChatGroupCell> onGroupCellTappedHandler
    )
    {
        _selectedGroupIdList = selectedGroupIdList ?? [];
        _onGroupCellTappedHandler = onGroupCellTappedHandler;
        list.Show<ChatGroupCell, UserChatGroupData>(chatGroupDataList ?? [], Fill);
    }

    void Fill(ChatGroupCell cell, UserChatGroupData group)
    {
        group.latestMessage = I18nHelper.Get("GROUP_RESCUE_LATEST_MESSAGE");
        cell.UpdateGroupData(group);
        cell.HideTimeStamp();
        cell.Button.OnClickHandler = () => Select(cell);
        SetEnabledCellCover(cell, _selectedGroupIdList.Contains(cell.GroupId));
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
        _onGroupCellTappedHandler?.Invoke(cell);
        SetEnabledCellCover(cell, true);
    }
}
