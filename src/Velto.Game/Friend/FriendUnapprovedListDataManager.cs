using static Velto.GameState;

namespace Velto;

/// <summary>Players who have asked the player to be friends; for their part, they are.</summary>
public class FriendUnapprovedListDataManager : FriendDataManager
{
    /// <summary>How many they were when the list was last read.</summary>
    public int NotiCount { get; private set; }

    protected override IEnumerable<object>? Rows => User.friendListUnapproved?.list;
    protected override FriendStatus Status => FriendStatus.FRIEND;

    protected override Dictionary<string, IFriendData> LoadData()
    {
        var friends = base.LoadData();
        NotiCount = friends.Count;
        return friends;
    }
}
