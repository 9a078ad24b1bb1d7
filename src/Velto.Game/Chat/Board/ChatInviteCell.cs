namespace Velto;

/// <summary>A row with an invitation to a chat group.</summary>
public class ChatInviteCell : TableCell, IChatCellContentLayout
{
    [Scene]
    ChatInviteCellParts _otherParts,
        _myParts;

    public ChatMessageData? Data { get; private set; }

    ChatInviteCellParts TakeParts(bool isSelf)
    {
        _myParts.Object.Active = isSelf;
        _otherParts.Object.Active = !isSelf;
        return isSelf ? _myParts : _otherParts;
    }

    public float GetContentHeight(ChatMessageData data)
    {
        var parts = TakeParts(data.IsSelf);
        parts.UpdateMessage(data.Message);
        return parts.ContentHeight;
    }

    public ChatInviteCell UpdateData(ChatMessageData data, IChatBoardAction? action)
    {
        Data = data;
        var parts = TakeParts(data.IsSelf);
        parts.UpdateData(data, action);
        if (data.IsSelf)
            parts.DisableJoinButton();
        else
            parts.EnableJoinButton();
        return this;
    }
}
