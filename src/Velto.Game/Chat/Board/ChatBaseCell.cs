namespace Velto;

/// <summary>A row with a text or a stamp.</summary>
public class ChatBaseCell : TableCell, IChatCellContentLayout
{
    [Scene]
    ChatBaseCellParts _otherParts,
        _myParts;

    ChatBaseCellParts TakeParts(ChatMessageData data)
    {
        _myParts.Object.Active = data.IsSelf;
        _otherParts.Object.Active = !data.IsSelf;
        return data.IsSelf ? _myParts : _otherParts;
    }

    public float GetContentHeight(ChatMessageData data)
    {
        var parts = TakeParts(data);
        parts.Type = data.MessageType;
        parts.UpdateMessage(data.Message);
        return parts.ContentHeight;
    }

    public ChatBaseCell UpdateData(ChatMessageData data, IChatBoardAction? action)
    {
        TakeParts(data).UpdateData(data, action);
        return this;
    }
}
