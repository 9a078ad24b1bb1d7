using static Velto.GameState;

namespace Velto;

/// <summary>Players whom the player has asked to be friends.</summary>
public class FriendPendingListDataManager : FriendDataManager
{
    protected override IEnumerable<object>? Rows => User.friendListPending?.list;
    protected override FriendStatus Status => FriendStatus.PENDING;
}
