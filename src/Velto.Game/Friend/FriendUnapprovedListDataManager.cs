using static Velto.GameState;

namespace Velto;

/// <summary>Players who have asked the player to be friends.</summary>
public class FriendUnapprovedListDataManager : FriendDataManager
{
    public int NotiCount => GetAllDataList().Count;

    protected override IEnumerable<object>? Rows => User.friendListUnapproved?.list;
    protected override FriendStatus Status => FriendStatus.UNAPPROVED;

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        user.OnFriendListUnapprovedResponseDtoChanged += ClearCachedData;
}
