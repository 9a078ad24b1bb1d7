namespace Velto;

/// <inheritdoc cref="ChatHelpRequestChatViewModel"/>
public class ChatHelpRequestChatView : ChatHelpRequestChatViewBase
{
    [Scene]
    ChatBoard _board;

    protected override void AfterBind() => _board.EmptyText = I18nHelper.Get("CHAT_NO_HELP");

    protected override void MessagesChanged(ChatMessageList? value) => _board.UpdateList(value);
}
