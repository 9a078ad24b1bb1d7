namespace Velto;

/// <summary>The guild's members and applicants.</summary>
public class GuildMemberListData : IGuildContentData
{
    public List<GuildMemberCellData> memberList = [];
    public List<GuildMemberCellData> unapprovedList = [];
    public List<GuildMemberCellData> pendingList = [];
}
