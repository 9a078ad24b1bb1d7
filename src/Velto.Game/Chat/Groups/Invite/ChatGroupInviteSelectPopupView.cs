namespace Velto;

/// <inheritdoc cref="ChatGroupInviteSelectPopupViewModel"/>
public class ChatGroupInviteSelectPopupView : ChatGroupInviteSelectPopupViewBase
{
    [Scene]
    VeltoButtonBase _sendToAllButton,
        _sendToFriendsButton;

    protected override void Bind()
    {
        base.Bind();
        _sendToAllButton.OnClickHandler = ExecuteSelectSendAll;
        _sendToFriendsButton.OnClickHandler = ExecuteSelectSendFriend;
    }

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("CHAT_GROUP_INVITE"));
        return base.CreatePopup(data);
    }
}
