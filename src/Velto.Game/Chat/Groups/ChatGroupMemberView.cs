namespace Velto;

/// <inheritdoc cref="ChatGroupMemberViewModel"/>
public class ChatGroupMemberView : ChatGroupMemberViewBase, ICellSource
{
    [Scene]
    VeltoVerticalList _tableView;

    [Scene]
    Label _groupNameTxt,
        _memberCountTxt;

    [Scene]
    VeltoButtonBase _backButton;

    readonly List<FriendData> _list = [];

    protected override void Bind()
    {
        base.Bind();
        _tableView.Source = this;
        _backButton.OnClickHandler = ExecuteBackToGrouppMainFromMember;
    }

    protected override void ChatGroupMemberDataChanged(ChatGroupMemberData? value)
    {
        if (value is null)
            return;
        _groupNameTxt.Text = value.Name;
        _memberCountTxt.Text = I18nHelper.Get("{0}/{1}人", value.UserCount, VeltoCommonSetting.chat.MAX_GROUP_MEMBER);
        UpdateList(value.MemberDetailList);
    }

    void UpdateList(List<FriendData>? list)
    {
        if (list is not { Count: > 0 })
            return;
        _list.Clear();
        _list.AddRange(list);
        _tableView.Reload();
    }

    public int CellCount(TableView table) => _list.Count;

    public Vector2 CellSize(TableView table, int index) => new(1080, 300);

    public TableCell CellAt(TableView table, int index)
    {
        var cell = table.Reuse<ChatMemberCell>();
        cell.UpdateData(_list[index]);
        return cell;
    }
}
