namespace Velto;

/// <summary>Tells the screen of friends which order the player has chosen.</summary>
public class FriendSortPopupController : FriendSortPopupControllerBase
{
    protected override void SortFriend(FriendSortPopupViewModel viewModel, FriendSortEvent arg)
    {
        Publish(arg);
        Publish(new ListOrderChosenEvent());
    }
}
