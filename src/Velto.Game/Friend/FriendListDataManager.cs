using static Velto.GameState;

namespace Velto;

/// <summary>The player's friends.</summary>
public class FriendListDataManager : FriendDataManager
{
    /// <summary>Friends who fight just now, as the list was last read.</summary>
    public int NotiCount { get; private set; }

    protected override IEnumerable<object>? Rows => User.friendListFriend?.list;
    protected override FriendStatus Status => FriendStatus.FRIEND;

    protected override Dictionary<string, IFriendData> LoadData()
    {
        var friends = base.LoadData();
        NotiCount = friends.Values.Count(static friend => friend.BattleId is not null);
        return friends;
    }
}
