namespace Velto;

/// <inheritdoc cref="ChatGroupInvitePopupViewModel"/>
public class ChatGroupInvitePopupView : ChatGroupInvitePopupViewBase
{
    [Scene]
    EditTextField _messageField;

    [Scene]
    ChatGroupInfoPanel _groupInfo;

    [Scene]
    VeltoButtonBase _cancelButton,
        _okButton;

    protected override void Bind()
    {
        base.Bind();
        var popup = ChatGroupInvitePopup!;
        popup.IsConfirm = false;
        _cancelButton.OnClickHandler = () => Close(isConfirm: false);
        _okButton.OnClickHandler = () => Close(isConfirm: true);
        _messageField.Hint = I18nHelper.Get("CHAT_GROUP_INVITE_EMPTY");
        _messageField.SetLimit(ChatPayload.MAX_MESSAGE_LENGTH);
        _messageField.OnEditEnd = text => popup.Message = text == "" ? I18nHelper.Get("CHAT_GROUP_INVITE_EMPTY") : text;
        if (popup.GroupData is { } group)
            _groupInfo.Setup(group, CharaThumbData.Size.SIZE_140);
    }

    new void Close(bool isConfirm)
    {
        ChatGroupInvitePopup!.IsConfirm = isConfirm;
        ExecuteClosePopup();
    }

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("CHAT_GROUP_INVITE"));
        return base.CreatePopup(data);
    }
}
