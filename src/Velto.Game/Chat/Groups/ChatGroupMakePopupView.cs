namespace Velto;

/// <inheritdoc cref="ChatGroupMakePopupViewModel"/>
public class ChatGroupMakePopupView : ChatGroupMakePopupViewBase
{
    [Scene]
    EditTextField _inputField;

    [Scene]
    VeltoButtonBase _okButton,
        _cancelButton;

    protected override void Bind()
    {
        base.Bind();
        ChatGroupMakePopup!.IsConfirm = false;
        _okButton.DisableTap();
        _okButton.OnClickHandler = () => Close(isConfirm: true);
        _cancelButton.OnClickHandler = () => Close(isConfirm: false);
        _inputField.SetLimit(ChatPayload.MAX_GROUP_NAME_LENGTH);
        // With each letter, not only at the end of the typing: nobody should have to tap twice.
        _inputField.OnChange = AllowOnlyAName;
        _inputField.OnEditEnd = text =>
        {
            AllowOnlyAName(text);
            ChatGroupMakePopup.GroupName = text;
        };
    }

    void AllowOnlyAName(string text)
    {
        if (text == "")
            _okButton.DisableTap();
        else
            _okButton.EnableTap();
    }

    new void Close(bool isConfirm)
    {
        ChatGroupMakePopup!.IsConfirm = isConfirm;
        ExecuteClosePopup();
    }

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("CHAT_GROUP_CREATE"));
        return base.CreatePopup(data);
    }
}
