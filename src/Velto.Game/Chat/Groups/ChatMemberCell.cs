namespace Velto;

/// <summary>A member of a group as a row of a list.</summary>
public class ChatMemberCell : TableCell
{
    [Scene]
    ChatMemberInfoPanel _info;

    public string UserId { get; private set; } = "";

    public void UpdateData(FriendData data)
    {
        UserId = data.UserId;
        _info.UpdateData(data);
    }
}
