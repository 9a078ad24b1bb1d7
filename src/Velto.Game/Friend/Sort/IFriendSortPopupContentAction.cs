namespace Velto;

/// <summary>Who is told of the order that the player has confirmed.</summary>
public interface IFriendSortPopupContentAction
{
    void OnExecute(FriendSortKey key, SortType type);
}
