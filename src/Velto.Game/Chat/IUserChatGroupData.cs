namespace Velto;

/// <summary>A chat group of the player's.</summary>
public interface IUserChatGroupData
{
    string GroupId { get; }
    string Name { get; }
    IUserChatMemberData[] MemberIdList { get; }
    int UserCount { get; }
    List<FriendData> MemberDetailList { get; set; }
}
