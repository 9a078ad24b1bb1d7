namespace Velto;

/// <summary>Chooses the order of the player's friends.</summary>
[Family(Loader = "Friend", Order = 2)]
public partial class FriendSortPopupViewModel : GenericPopupViewModel
{
    public partial SortType SortType { get; set; }
    public partial FriendSortKey SortKey { get; set; }

    [Command(Published = true)]
    public partial void ExecuteSortFriend(FriendSortEvent arg);
}
