namespace Velto;

/// <inheritdoc cref="ChatGroupChatViewModel"/>
public class ChatGroupChatView : ChatGroupChatViewBase, IGroupChatAction
{
    [Scene]
    ChatGroupChatHeader _header;

    [Scene]
    ChatBoard _board;

    ChatGroupChatData? _data;

    protected override void Bind()
    {
        base.Bind();
        _data = ChatGroupChat!.ChatGroupChatData;
        _header.Setup(this, _data);
    }

    protected override void ChatGroupChatDataChanged(ChatGroupChatData? value) => _header.UpdateData(value);

    protected override void MessagesChanged(ChatMessageList? value) => _board.UpdateList(value);

    public void OnChangeGropuName(string name) => ExecuteChangeGroupName(name);

    public void OnShowMenu() => ExecuteShowGroupMenuPopup(_data?.GroupId ?? "");

    public void OnBack() => ExecuteBackToGroupMain();
}
