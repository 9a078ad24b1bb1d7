namespace Velto;

/// <inheritdoc cref="ChatWhisperChatViewModel"/>
public class ChatWhisperChatView : ChatWhisperChatViewBase
{
    [Scene]
    ChatBoard _board;

    [Scene]
    Label _nameTxt;

    [Scene]
    VeltoButtonBase _backButton;

    protected override void AfterBind() => _backButton.OnClickHandler = ExecuteBackToChatWhisperMain;

    protected override void ChatWhisperChatDataChanged(ChatWhisperChatData? value) => _nameTxt.Text = value?.name ?? "";

    protected override void MessagesChanged(ChatMessageList? value) => _board.UpdateList(value);
}
