namespace Velto;

/// <summary>The player's friends, the requests on both sides, and the search for others.</summary>
[Family(Loader = "Friend", Order = 1)]
public partial class FriendViewModel : ContentViewModel
{
    [Bound]
    public partial FriendTabType FriendTabType { get; set; }

    [Bound]
    public partial List<IFriendData>? FriendList { get; set; }

    [Bound]
    public partial List<IFriendData>? PendingList { get; set; }

    [Bound]
    public partial List<IFriendData>? UnapprovedList { get; set; }

    /// <summary>Friends who fight just now.</summary>
    [Bound]
    public partial int ListNoti { get; set; }

    [Bound]
    public partial int UnapprovedNoti { get; set; }

    [Bound]
    public partial int FriendMaxCount { get; set; }

    [Bound]
    public partial int MySearchId { get; set; }

    [Bound]
    public partial FriendSortKey SortKey { get; set; }

    [Command]
    public partial void ExecuteChangeFriendTabType(FriendTabType arg);

    [Command]
    public partial void ExecuteRequestFriend(IFriendData arg);

    [Command]
    public partial void ExecuteRejectFriend(IFriendData arg);

    [Command]
    public partial void ExecuteRemoveFriend(IFriendData arg);

    [Command]
    public partial void ExecuteApproveFriendRequest(IFriendData arg);

    [Command]
    public partial void ExecuteSearchFriend(int arg);

    [Command]
    public partial void ExecuteCopied();

    [Command]
    public partial void ExecuteRequestFriendCancel(IFriendData arg);

    [Command]
    public partial void ExecuteShowFriendPopup(IFriendData arg);

    [Command]
    public partial void ExecuteShowFriendSortPopup();

    [Command]
    public partial void ExecuteRequestFriendAllCancel();

    [Command]
    public partial void ExecuteRejectFriendAll();
}
