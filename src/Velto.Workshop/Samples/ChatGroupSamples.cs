using static Velto.Workshop.ResultExamples;

namespace Velto.Workshop;

static class ChatGroupExamples
{
    public static List<UserChatGroupData> Groups =>
        [
            Group("The Ferry Crowd", 7, "Who has taken the last biscuit?"),
            Group("Soup <b>first", 20, ""),
            Group("Mossgate Branch", 2, "Fair tide!"),
        ];

    static UserChatGroupData Group(string name, int members, string message) =>
        new()
        {
            GroupId = name,
            Name = name,
            UserCount = members,
            MemberDetailList = [.. Players],
            latestLeaaderAssetId = Examples.Character.AssetId,
            latestLeaderRarity = Rarity.SR,
            latestMessage = message,
            latestTimeStamp = message == "" ? DateTime.MinValue : DateUtils.UtcNowDateTime().AddHours(-members),
            isNewMessage = members == 2,
        };
}

static class ChatGroupMainSamples
{
    [Sample]
    static void Three(ChatGroupMainViewModel screen) => screen.ChatGroupMainData = new() { groupDataList = ChatGroupExamples.Groups };

    [Sample]
    static void None(ChatGroupMainViewModel screen) => screen.ChatGroupMainData = new();
}

static class ChatGroupMemberSamples
{
    [Sample]
    static void Three(ChatGroupMemberViewModel screen) => screen.ChatGroupMemberData = new(ChatGroupExamples.Groups[0]);
}

static class ChatGroupInviteSamples
{
    /// <summary>There is room for one of them.</summary>
    [Sample]
    internal static void LastPlace(ChatGroupInviteViewModel screen) => Fill(screen, VeltoCommonSetting.chat.MAX_GROUP_MEMBER - 1);

    [Sample]
    static void Roomy(ChatGroupInviteViewModel screen) => Fill(screen, 3);

    static void Fill(ChatGroupInviteViewModel screen, int members)
    {
        var group = new ChatGroupSelectData(ChatGroupExamples.Groups[0]) { UserCount = members };
        screen.GroupInviteData = new(group)
        {
            FriendList =
            [
                .. Players.Select(static friend => new ChatGroupInviteFriendData
                {
                    FriendData = friend,
                    AccessTimeSpan = TimeSpan.FromHours(friend.Rank),
                }),
            ],
        };
    }
}

static class ChatGroupInvitePopupSamples
{
    [Sample]
    static void Ferry(ChatGroupInvitePopupViewModel popup)
    {
        popup.GroupData = ChatGroupExamples.Groups[0];
        popup.PopupData = new GenericPopupData();
    }
}

static class ChatGroupMakePopupSamples
{
    [Sample]
    static void New(ChatGroupMakePopupViewModel popup) => popup.PopupData = new GenericPopupData();
}

static class ChatGroupMenuPopupSamples
{
    [Sample]
    static void Menu(ChatGroupMenuPopupViewModel popup) => popup.PopupData = new GenericPopupData();
}

static class ChatGroupInviteSelectPopupSamples
{
    [Sample]
    static void Whom(ChatGroupInviteSelectPopupViewModel popup) => popup.PopupData = new GenericPopupData();
}
