namespace Velto;

/// <summary>The player's friends who aren't in a group yet, to be ticked as long as there is room.</summary>
public class ChatGroupInviteView : ChatGroupInviteViewBase, IChatGroupInviteCellDelegate
{
    [Scene]
    VeltoVerticalList _tableView;

    [Scene]
    VeltoButtonBase _inviteButton,
        _backButton;

    [Scene]
    Label _countTxt,
        _inviteTxt;

    [Scene]
    SceneObject _emptyText;

    readonly List<ChatGroupInviteFriendData> _list = [];

    static int MostMembers => VeltoCommonSetting.chat.MAX_GROUP_MEMBER;

    int TickedCount => _list.Count(static friend => friend.IsSelected);

    int FreePlaces => MostMembers - TickedCount - (ChatGroupInvite!.GroupInviteData?.UserCount ?? 0);

    protected override void Bind()
    {
        base.Bind();
        _inviteButton.DisableTap();
        _inviteButton.OnClickHandler = () => ExecuteInviteToGroup(ChatGroupInvite!.GroupInviteData!);
        _backButton.OnClickHandler = ExecuteBackFromGroupInvite;
    }

    protected override void GroupInviteDataChanged(ChatGroupInviteData? value)
    {
        UpdateList(value?.FriendList);
        UpdateFreePlaces();
        _countTxt.Text = I18nHelper.Get("{0}/{1}人", value?.UserCount ?? 0, MostMembers);
    }

    void UpdateList(List<ChatGroupInviteFriendData>? list)
    {
        _list.Clear();
        _list.AddRange(list ?? []);
        _emptyText.Active = _list.Count == 0;
        _tableView.Show(_list, (ChatGroupInviteCell cell, ChatGroupInviteFriendData friend) => cell.UpdateData(friend, this));
    }

    void UpdateFreePlaces()
    {
        if (TickedCount > 0 && FreePlaces >= 0)
            _inviteButton.EnableTap();
        else
            _inviteButton.DisableTap();
        _inviteTxt.Text = I18nHelper.Get("INVITABLE_MEMBER", ChatGroupInvite!.GroupInviteData is null ? 0 : FreePlaces);
    }

    public void OnCheck(ChatGroupInviteCell cell, bool isSelect)
    {
        if (isSelect && FreePlaces <= 0)
            return;
        cell.UpdateSelect(isSelect);
        UpdateFreePlaces();
    }

    public void OnShowProfile(ChatGroupInviteFriendData data) => ExecuteShowProfilePopup(data.FriendData.UserId);
}
