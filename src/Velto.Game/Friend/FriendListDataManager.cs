using static Velto.GameState;

namespace Velto;

/// <summary>The player's friends.</summary>
public class FriendListDataManager : FriendDataManager
{
    /// <summary>Friends who fight just now.</summary>
    public int NotiCount => GetAllDataList().Count(static friend => friend.BattleId is not null);

    protected override IEnumerable<object>? Rows => User.friendListFriend?.list;
    protected override FriendStatus Status => FriendStatus.FRIEND;

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        user.OnFriendListFriendResponseDtoChanged += ClearCachedData;
}
