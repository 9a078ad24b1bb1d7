namespace Velto;

/// <summary>Stands on every board and passes its taps on.</summary>
public class ChatBoardView : ChatBoardViewBase, IChatBoardAction
{
    protected override void Bind()
    {
        base.Bind();
        Object.Get<ChatBoard>()?.Setup(this);
    }

    public void OnShowProfile(ChatMessageData data) => ExecuteChatShowProfile(data);

    public void OnJoinQuest(ChatMessageData data) => ExecuteJoinQuest(data);

    public void OnJoinGroupChat(ChatMessageData data) => ExecuteJoinChatGroup(data);
}
