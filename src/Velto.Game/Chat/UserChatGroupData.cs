namespace Velto;

/// <inheritdoc cref="IUserChatGroupData"/>
public class UserChatGroupData : IUserChatGroupData
{
    public string GroupId { get; set; } = "";
    public string Name { get; set; } = "";
    public IUserChatMemberData[] MemberIdList { get; set; } = [];
    public List<FriendData> MemberDetailList { get; set; } = [];
    public int UserCount { get; set; }

    public UserChatGroupData() { }

    public UserChatGroupData(IUserChatGroupData? source)
    {
        if (source is null)
            return;
        GroupId = source.GroupId;
        Name = source.Name;
        MemberIdList = source.MemberIdList;
        UserCount = source.UserCount;
    }

    // From the latest message; the chat fills them in.
    public string latestLeaaderAssetId = "";
    public int latestLeaaderLimitBreakCount;
    public Rarity latestLeaderRarity;
    public string latestMessage = "";
    public DateTime latestTimeStamp;
    public bool isNewMessage;

    public override string ToString() =>
        $"groupId: {GroupId} name: {Name}, userCount:{UserCount} {string.Concat<IUserChatMemberData>(MemberIdList ?? [])}";
}
