namespace Velto;

/// <inheritdoc cref="ChatGroupMenuPopupViewModel"/>
public class ChatGroupMenuPopupView : ChatGroupMenuPopupViewBase
{
    public enum ButtonType
    {
        CLOSE,
        MEMBER,
        INVITE,
        LEAVE,
    }

    [Scene]
    VeltoButtonBase _memberButton,
        _inviteButton,
        _leaveButton;

    protected override void Bind()
    {
        base.Bind();
        ChatGroupMenuPopup!.ButtonIndex = (int)ButtonType.CLOSE;
        _memberButton.OnClickHandler = () => OnClick(ButtonType.MEMBER);
        _inviteButton.OnClickHandler = () => OnClick(ButtonType.INVITE);
        _leaveButton.OnClickHandler = () => OnClick(ButtonType.LEAVE);
    }

    void OnClick(ButtonType type)
    {
        ChatGroupMenuPopup!.ButtonIndex = (int)type;
        ExecuteClosePopup();
    }

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("CHAT_GROUP_MENU"));
        return base.CreatePopup(data);
    }
}
