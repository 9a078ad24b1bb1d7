namespace Velto;

/// <inheritdoc cref="ChatGroupMemberViewModel"/>
public class ChatGroupMemberView : ChatGroupMemberViewBase
{
    [Scene]
    VeltoVerticalList _tableView;

    [Scene]
    Label _groupNameTxt,
        _memberCountTxt;

    [Scene]
    VeltoButtonBase _backButton;

    protected override void Bind()
    {
        base.Bind();
        _backButton.OnClickHandler = ExecuteBackToGrouppMainFromMember;
    }

    protected override void ChatGroupMemberDataChanged(ChatGroupMemberData? value)
    {
        if (value is null)
            return;
        _groupNameTxt.Text = value.Name;
        _memberCountTxt.Text = I18nHelper.Get("{0}/{1}人", value.UserCount, VeltoCommonSetting.chat.MAX_GROUP_MEMBER);
        if (value.MemberDetailList is { Count: > 0 } members)
            _tableView.Show([.. members], static (ChatMemberCell cell, FriendData member) => cell.UpdateData(member));
    }
}
