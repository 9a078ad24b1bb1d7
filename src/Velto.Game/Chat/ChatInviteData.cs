namespace Velto;

/// <summary>Asks the reader into a chat group.</summary>
public class ChatInviteData : ChatBasicData
{
    public string inviteGroupId = "";
    public string groupName = "";
    public int userCount;
}
