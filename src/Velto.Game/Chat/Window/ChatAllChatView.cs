namespace Velto;

/// <inheritdoc cref="ChatAllChatViewModel"/>
public class ChatAllChatView : ChatAllChatViewBase
{
    [Scene]
    ChatBoard _board;

    protected override void MessagesChanged(ChatMessageList? value) => _board.UpdateList(value);
}
